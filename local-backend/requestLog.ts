import type { IncomingHttpHeaders } from 'node:http';

import type { RequestBody } from './requestBody.ts';
import { onReset } from './state.ts';

export type SentRequest = RequestBody & {
  method: string;
  /** Without "/bfa" and without the query. */
  path: string;
  /** The last value of each key. */
  query: Record<string, string>;
  /** The whole query, for keys that are repeated. */
  search: string;
  headers: IncomingHttpHeaders;
};

const limit = 1000;

/** The requests received from the app, newest last. */
export const sentRequests: SentRequest[] = [];

onReset(() => (sentRequests.length = 0));

export function noteRequest(request: SentRequest) {
  sentRequests.push(request);
  if (sentRequests.length > limit) sentRequests.shift();
}
