import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

import { Reply } from './routing.ts';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mjs': 'text/javascript',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const gainsFromPacking = /^(text|font\/ttf|application|image\/svg)/;

/** Files with a content hash in their name never change. */
const hasFingerprint = (path: string) => /[.-][0-9a-f]{32}\./.test(path);

/** Serves a built app. Paths without an extension are client-side routes and get index.html. */
export function serveFolder(folder: string) {
  const root = resolve(folder);
  const packed = new Map<string, Promise<Buffer>>();
  const pack = promisify(gzip);

  return async (path: string, acceptsGzip: boolean): Promise<Reply> => {
    const file = join(root, extname(path) ? path : 'index.html');
    const content = file.startsWith(root + sep) && (await readFile(file).catch(() => undefined));
    if (!content) return new Reply(`Not found: ${path}`, { 'content-type': 'text/plain' }, 404);

    const type = types[extname(file)] ?? 'application/octet-stream';
    const isLasting = hasFingerprint(path);
    const headers = {
      'content-type': type,
      'cache-control': isLasting ? 'public, max-age=31536000, immutable' : 'no-cache',
    };
    if (!acceptsGzip || !gainsFromPacking.test(type)) return new Reply(content, headers);

    const body = packed.get(file) ?? pack(content);
    if (isLasting) packed.set(file, body);
    return new Reply(await body, { ...headers, 'content-encoding': 'gzip', vary: 'accept-encoding' });
  };
}
