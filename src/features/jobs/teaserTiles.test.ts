/*
 * Checks which tiles each situation gives, and in which order.
 */
import { teaserTiles } from './teaserTiles';

/**
 * `count` is left out, so a case without one stands for a request that hasn't been answered:
 * `regional` alone is loading, and with `hasFailed` it shows the failure.
 */
const municipal = { isRegional: false, hasAddress: false, hasLocalJobs: true, hasFailed: false };
const regional = { ...municipal, isRegional: true };

test.each([
  [{ ...municipal, count: 12 }, ['jobra', 'localJobs']],
  [{ ...municipal, count: 0 }, ['localJobs']],
  [{ ...municipal, count: 1, hasLocalJobs: false }, ['jobra']],
  [{ ...municipal, count: 0, hasLocalJobs: false }, ['noJobs']],
  [{ ...regional, count: 12 }, ['noAddress']],
  [{ ...regional, count: 0 }, ['noJobs']],
  [{ ...regional, count: 12, hasAddress: true }, ['jobra']],
  [regional, ['loading']],
  [{ ...regional, hasFailed: true }, ['failed']],
  [{ ...municipal, hasFailed: true }, ['failed', 'localJobs']],
  [{ ...municipal, count: 12, hasFailed: true }, ['jobra', 'localJobs']],
])('%j shows %j', (situation, tiles) => {
  expect(teaserTiles(situation)).toEqual(tiles);
});
