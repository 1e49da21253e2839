import { setTimeout as wait } from 'node:timers/promises';

import * as features from './routes/index.ts';
import { type Call, json, makeFinder, page, Refusal, Reply } from './routing.ts';
import { type Failure, settings } from './settings.ts';
import { onReset } from './state.ts';

const findRoute = makeFinder(Object.values(features));

/** The backend's origin in the sample data. Responses get the real origin in its place. */
const publicOrigin = 'https://mijn.example.org';

/** The keys of `fail` and `delay` that apply to a call, the most specific first. */
function settingKeys(method: string, path: string, route = '') {
  // The control routes are exempt, so that the settings can always be changed.
  if (path.startsWith('/local/')) return [];
  const isApiCall = !/^\/(web|flags)(\/|$)/.test(path);
  return [`${method} ${path}`, route, ...(isApiCall ? ['*'] : [])];
}

const firstOf = <Value>(table: Record<string, Value>, keys: string[]) =>
  keys.map((key) => table[key]).find((value) => value !== undefined);

function fail(failure: Failure) {
  if (failure === 'never') return new Promise<never>(() => {});
  if (failure === 'nonsense') return page('<p>Even geduld.</p>');
  if (typeof failure === 'number') throw new Refusal(failure, 'The settings let this call fail');
  return json(failure.body, failure.status);
}

let resetCount = 0;
onReset(() => resetCount++);

async function carryOut(method: string, path: string, call: Omit<Call, 'params'>) {
  const found = findRoute(method, path);
  const keys = settingKeys(method, path, found?.route);

  // Read at once: a test may change the setting as soon as it has seen the request arrive.
  const failure = firstOf(settings.fail, keys);
  const resetsBefore = resetCount;
  await wait(firstOf(settings.delay, keys) ?? 0);
  // Otherwise a delayed call of one test would change the state of the next.
  if (resetCount !== resetsBefore) throw new Refusal(503, 'The backend was reset during this call');
  if (failure) return fail(failure);
  if (!found) throw new Refusal(404, `The local backend has no route ${method} ${path}`);
  return found.answer({ ...call, params: found.params });
}

/** Handles a request with its route, unless the settings make it fail. */
export async function answer(method: string, path: string, call: Omit<Call, 'params'>): Promise<Reply> {
  try {
    const value = await carryOut(method, path, call);
    if (value === undefined) return new Reply('', {}, 204);
    const reply = value instanceof Reply ? value : json(value);
    if (typeof reply.body !== 'string') return reply;
    return new Reply(reply.body.replaceAll(publicOrigin, call.origin), reply.headers, reply.status);
  } catch (error) {
    const refusal = error instanceof Refusal ? error : new Refusal(500, 'The local backend failed');
    if (refusal !== error) console.error(`${method} ${path}:`, error);
    const { status: statusCode, message } = refusal;
    return json({ statusCode, message }, statusCode);
  }
}
