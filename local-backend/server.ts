import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';

import { answer } from './answer.ts';
import { serveFolder } from './appFiles.ts';
import { passOn, passOnSocket } from './bundler.ts';
import { noteRequest } from './requestLog.ts';

type Options = {
  /** 0 takes any free port. */
  port: number;
  /** While developing: the bundler that serves the app instead. */
  bundler?: URL;
};

function parse(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return body || undefined;
  }
}

async function answerBackendCall(incoming: IncomingMessage) {
  const { method = 'GET', headers } = incoming;
  const origin = `http://${headers.host}`;
  const { pathname, searchParams: query } = new URL(incoming.url!, origin);
  const path = pathname.replace(/^\/bfa(?=\/)/, '');
  const body = parse(await text(incoming));
  if (!path.startsWith('/local/')) {
    noteRequest({ method, path, query: Object.fromEntries(query), headers, body });
  }
  return answer(method, path, { query, headers, body: (body ?? {}) as Record<string, unknown>, origin });
}

/** Serves the app and its backend on one address, and gives that address. */
export async function startBackend({ port, bundler }: Options) {
  const serveApp = serveFolder(process.env.DIST ?? 'dist');

  async function serve(incoming: IncomingMessage, response: ServerResponse) {
    const [path = '/'] = incoming.url!.split('?');
    const isBackendCall = /^\/(bfa|web|flags|local)(\/|$)/.test(path);
    if (bundler && !isBackendCall) return passOn(bundler, incoming, response);
    const { status, headers, body } = isBackendCall
      ? await answerBackendCall(incoming)
      : await serveApp(decodeURIComponent(path), /gzip/.test(String(incoming.headers['accept-encoding'])));
    response.writeHead(status, headers).end(body);
  }

  const server = createServer((incoming, response) => {
    serve(incoming, response).catch(() => response.writeHead(400).end());
  });
  if (bundler) server.on('upgrade', (...upgrade) => passOnSocket(bundler, ...upgrade));

  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, resolve));
  return { server, address: `http://localhost:${(server.address() as AddressInfo).port}` };
}
