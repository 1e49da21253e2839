import { type IncomingMessage, request as send, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';

/** Proxies a request to the development bundler. */
export function proxyRequest(bundler: URL, incoming: IncomingMessage, response: ServerResponse) {
  const { method, headers, url: path } = incoming;
  const outgoing = send(bundler, { method, headers, path }, (answer) => {
    response.writeHead(answer.statusCode!, answer.headers);
    answer.pipe(response);
  });
  outgoing.on('error', () => {
    if (response.headersSent) response.destroy();
    else response.writeHead(502, { refresh: '2' }).end('The bundler does not answer yet.');
  });
  incoming.pipe(outgoing);
}

/** Proxies the bundler's hot-reload WebSocket. */
export function proxySocket(bundler: URL, incoming: IncomingMessage, client: Duplex, firstBytes: Buffer) {
  const server = connect(Number(bundler.port), bundler.hostname, () => {
    const { method, url, rawHeaders } = incoming;
    const lines = rawHeaders.flatMap((text, at) => (at % 2 ? [] : `${text}: ${rawHeaders[at + 1]}`));
    server.write([`${method} ${url} HTTP/1.1`, ...lines, '', ''].join('\r\n'));
    server.write(firstBytes);
    client.pipe(server).pipe(client);
  });
  server.on('error', () => client.destroy());
  client.on('error', () => server.destroy());
}
