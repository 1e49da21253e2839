import { tileStatus } from './tileStatus';

const day = (exceptional: boolean) => ({
  date: 'maandag 2 maart',
  timestamp: '2026-03-02',
  items: [{ name: 'PMD', logo: 'plastic', exceptional }],
});

const usual = {
  hasAddress: true,
  isEnabled: true,
  isFetching: false,
  isError: false,
  isUnavailable: false,
  nextDay: day(false),
};

test.each([
  [{ hasAddress: false, isEnabled: false }, 'noAddress'],
  [{ isFetching: true, nextDay: undefined }, 'loading'],
  [{ isError: true, isUnavailable: true }, 'unavailable'],
  [{ isEnabled: false, nextDay: undefined }, 'unavailable'],
  [{ isError: true }, 'usual'],
  [{ isError: true, nextDay: undefined }, 'failed'],
  [{ nextDay: undefined }, 'empty'],
  [{ nextDay: day(true) }, 'exceptional'],
])('%j gives the status %s', (facts, status) => {
  expect(tileStatus({ ...usual, ...facts })).toBe(status);
});
