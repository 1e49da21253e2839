import type { IncomingHttpHeaders } from 'node:http';

export type SentRequest = {
  method: string;
  /** Without "/bfa" and without the query. */
  path: string;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  body: unknown;
};

const longest = 1000;

/** What the app has sent, newest last. */
export const sentRequests: SentRequest[] = [];

export function noteRequest(request: SentRequest) {
  sentRequests.push(request);
  if (sentRequests.length > longest) sentRequests.shift();
}
