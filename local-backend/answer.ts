import { setTimeout as wait } from 'node:timers/promises';

import { type Call, json, makeFinder, page, Refusal, Reply } from './routing.ts';
import { allRoutes } from './routes/index.ts';
import { settings } from './settings.ts';

const findRoute = makeFinder(allRoutes);

/** Where the records say that the app's backend is. Their pictures and pages must come from here instead. */
const publicOrigin = 'https://mijn.example.org';

/** By the call itself or by its route: "GET /news/12" or "GET /news/{id}". */
const forCall = <Value>(table: Record<string, Value>, name: string, route = '') =>
  table[name] ?? table[route];

async function carryOut(method: string, path: string, call: Omit<Call, 'params'>) {
  const name = `${method} ${path}`;
  const found = findRoute(method, path);

  await wait(forCall(settings.delay, name, found?.route) ?? 0);
  const failure = forCall(settings.fail, name, found?.route);
  if (failure === 'nonsense') return page('<p>Even geduld.</p>');
  if (failure) throw new Refusal(failure, 'The settings let this call fail');
  if (!found) throw new Refusal(404, `The local backend has no route ${name}`);
  return found.answer({ ...call, params: found.params });
}

/** Answers a call as the settings want it. */
export async function answer(method: string, path: string, call: Omit<Call, 'params'>): Promise<Reply> {
  try {
    const value = await carryOut(method, path, call);
    if (value instanceof Reply) return value;
    if (value === undefined) return new Reply('', {}, 204);
    const reply = json(value);
    reply.body = reply.body.toString().replaceAll(publicOrigin, call.origin);
    return reply;
  } catch (error) {
    const refusal = error instanceof Refusal ? error : new Refusal(500, 'The local backend failed');
    if (refusal !== error) console.error(`${method} ${path}:`, error);
    const { status: statusCode, message } = refusal;
    return json({ statusCode, message }, statusCode);
  }
}
