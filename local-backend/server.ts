import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';

import { Server as SocketServer } from 'socket.io';

import { answer } from './answer.ts';
import { serveFolder } from './appFiles.ts';
import { proxyRequest, proxySocket } from './bundler.ts';
import { now } from './clock.ts';
import { readBody } from './requestBody.ts';
import { noteRequest } from './requestLog.ts';
import { setUpSockets } from './sockets.ts';

type Options = {
  /** 0 picks a free port. */
  port: number;
  /** The interface to listen on. Loopback by default: anyone who reaches this server can sign in. */
  host?: string;
  /** In development: the bundler that serves the app instead. */
  bundler?: URL;
};

async function handleBackendRequest(incoming: IncomingMessage) {
  const { method = 'GET', headers } = incoming;
  const origin = `http://${headers.host}`;
  const { pathname, search, searchParams: query } = new URL(incoming.url!, origin);
  const path = pathname.replace(/^\/bfa(?=\/)/, '');
  const content = await readBody(incoming);
  if (!path.startsWith('/local/')) {
    noteRequest({ method, path, query: Object.fromEntries(query), search, headers, ...content });
  }
  return answer(method, path, { query, headers, origin, ...content });
}

/** Serves the app and its backend on one origin, and returns its URL. */
export async function startBackend({ port, host = '127.0.0.1', bundler }: Options) {
  const serveApp = serveFolder(process.env.DIST ?? 'dist');

  async function serve(incoming: IncomingMessage, response: ServerResponse) {
    const [path = '/'] = incoming.url!.split('?');
    const isBackendCall = /^\/(bfa|web|flags|local)(\/|$)/.test(path);
    if (bundler && !isBackendCall) return proxyRequest(bundler, incoming, response);
    const { status, headers, body } = isBackendCall
      ? await handleBackendRequest(incoming)
      : await serveApp(decodeURIComponent(path), /gzip/.test(String(incoming.headers['accept-encoding'])));
    if (isBackendCall) response.setHeader('Date', now().toUTCString());
    response.writeHead(status, headers).end(body);
  }

  const server = createServer((incoming, response) => {
    serve(incoming, response).catch(() => response.writeHead(400).end());
  });
  // Other WebSockets are the bundler's, so socket.io must not close them.
  const io = new SocketServer(server, { serveClient: false, destroyUpgrade: !bundler });
  setUpSockets(io);
  server.on('upgrade', (incoming, ...rest) => {
    if (bundler && !incoming.url!.startsWith('/socket.io/')) proxySocket(bundler, incoming, ...rest);
  });

  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve));
  const hostName = ['127.0.0.1', '0.0.0.0', '::'].includes(host) ? 'localhost' : host;
  return {
    server,
    address: `http://${hostName}:${(server.address() as AddressInfo).port}`,
    async close() {
      const closed = io.close();
      server.closeAllConnections();
      await closed;
    },
  };
}
