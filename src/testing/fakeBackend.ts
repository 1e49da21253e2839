import config from '@/config';

export type Reply = { status?: number; body?: unknown; headers?: Record<string, string> };
type Route = Reply | Promise<Reply> | ((request: Request) => Reply | Promise<Reply>);

/** A reply that never arrives. */
export const never = new Promise<Reply>(() => {});

/**
 * Replaces `fetch`. Routes are paths below the backend's URL, without the query; any other path gets a 404. A test
 * may change `routes` as it goes.
 */
export function fakeBackend(routes: Record<string, Route> = {}) {
  const requests: Request[] = [];
  const pathOf = ({ url }: Request) => url.replace(config.BFA_URL, '').split('?')[0]!;
  globalThis.fetch = (async (input: RequestInfo, options?: RequestInit) => {
    const request = new Request(input, options);
    requests.push(request);
    const route = routes[pathOf(request)] ?? { status: 404, body: {} };
    const { status = 200, body, headers } = await (typeof route === 'function' ? route(request) : route);
    return new Response(JSON.stringify(body), { status, headers });
  }) as typeof fetch;
  return { routes, requests, paths: () => requests.map(pathOf) };
}
