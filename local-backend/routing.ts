import type { IncomingHttpHeaders } from 'node:http';

import type { RequestBody } from './requestBody.ts';

type NamesIn<Path extends string> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? (Name extends `${infer Word}...` ? Word : Name) | NamesIn<Rest>
  : never;

export type Call<Name extends string = string> = RequestBody & {
  /** The values of the route's path parameters. */
  params: Record<Name, string>;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  /** The origin at which the app reaches this backend. */
  origin: string;
};

export type Routes = Record<string, (call: Call) => unknown>;

/**
 * A feature's routes, such as "GET /news/{id}", with their handlers. A returned value is sent as JSON, undefined as an
 * empty response, and a thrown `Refusal` as an error. `{path...}` matches the rest of the path.
 */
export const routes = <Key extends string>(entries: {
  [Route in Key]: (call: Call<NamesIn<Route>>) => unknown;
}) => entries as unknown as Routes;

/** A response with a custom status and headers. */
export class Reply {
  status: number;
  headers: Record<string, string>;
  body: string | Buffer;

  constructor(body: string | Buffer, headers: Record<string, string>, status = 200) {
    this.body = body;
    this.headers = headers;
    this.status = status;
  }
}

export const json = (value: unknown, status = 200) =>
  new Reply(JSON.stringify(value), { 'content-type': 'application/json' }, status);
export const redirect = (address: string) => new Reply('', { location: address }, 302);

/** Connects a page to the browser build's web view (`platform/webView/frame.ts`). It does nothing on a phone. */
const webViewBootstrap = `<script>
  for (let frame = frameElement; frame; frame = frame.ownerDocument.defaultView.frameElement) frame.prepare?.(window);
  if (parent !== window) window.ReactNativeWebView ??= { postMessage: (text) => parent.postMessage({ webViewMessage: text }, '*') };
</script>`;

export const page = (html: string) =>
  new Reply(html.replace(/^(<!doctype html>)?/i, `$&${webViewBootstrap}`), {
    'content-type': 'text/html; charset=utf-8',
  });

export class Refusal extends Error {
  status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

const toPattern = (path: string) =>
  new RegExp(`^${path.replace(/\{\w+\.\.\.\}/, '(.*)').replace(/\{\w+\}/g, '([^/]+)')}$`);

/** Finds the most specific route for a path: "/news/categories" before "/news/{id}". */
export function makeFinder(tables: Routes[]) {
  const table: Routes = {};
  for (const [route, answer] of tables.flatMap((routes) => Object.entries(routes))) {
    if (route in table) throw new Error(`The route ${route} is defined twice`);
    table[route] = answer;
  }

  const entries = Object.keys(table)
    // A brace sorts after every letter, so literal segments come first.
    .sort((one, other) => (one < other ? -1 : 1))
    .map((route) => {
      const [method, path = ''] = route.split(' ');
      const names = [...path.matchAll(/\{(\w+)/g)].map(([, name = '']) => name);
      return { route, method, names, pattern: toPattern(path), answer: table[route]! };
    });

  return (method: string, path: string) => {
    for (const { names, pattern, ...entry } of entries) {
      const found = entry.method === method && pattern.exec(path);
      if (!found) continue;
      const params = Object.fromEntries(names.map((name, at) => [name, decodeURIComponent(found[at + 1]!)]));
      return { ...entry, params };
    }
    return undefined;
  };
}
