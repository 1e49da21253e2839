/*
 * Answers flag evaluations, all at once or one by key. Values are read from the settings on each
 * request, so a changed setting shows in the next answer.
 */
import { json, routes } from '../routing.ts';
import { settings } from '../settings.ts';

const evaluation = (key: string) => ({ key, value: settings.flags[key], reason: 'STATIC' });

/** Remote feature flags, served with the OpenFeature Remote Evaluation Protocol. */
export const flags = routes({
  'POST /flags/ofrep/v1/evaluate/flags': () => ({ flags: Object.keys(settings.flags).map(evaluation) }),

  'POST /flags/ofrep/v1/evaluate/flags/{key}': ({ params: { key } }) =>
    key in settings.flags ? evaluation(key) : json({ key, errorCode: 'FLAG_NOT_FOUND' }, 404),
});
