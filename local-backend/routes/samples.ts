/*
 * Serves PDF documents and pictures. Documents and scenes are generated on request, while other
 * pictures are read from disk.
 */
import { readFile } from 'node:fs/promises';
import { basename } from 'node:path';

import { Refusal, Reply, routes } from '../routing.ts';
import { pdfReply } from '../samples/pdf.ts';
import { pictureNames, pictureSvg } from '../samples/pictures.ts';

/**
 * A query for 5000 pages gives 200; no number, or 0, gives 3.
 */
const maxPages = 200;

const image = (content: string | Buffer, type: string) =>
  new Reply(content, { 'content-type': type, 'cache-control': 'max-age=86400' });

export const samples = routes({
  'GET /web/documents/{title}.pdf': ({ params, query }) =>
    pdfReply(params.title, { pages: Math.min(Number(query.get('pages')) || 3, maxPages) }),

  'GET /web/pictures/{file}': async ({ params }) => {
    const scene = pictureNames.find((name) => params.file === `${name}.svg`);
    if (scene) return image(pictureSvg(scene), 'image/svg+xml');
    // Only the last part of the path is used. Any failure to read becomes undefined and so ends in
    // the 404 below.
    const icon = await readFile(`local-backend/pictures/${basename(params.file)}`).catch(() => undefined);
    if (!icon) throw new Refusal(404, 'Unknown picture');
    return image(icon, 'image/png');
  },
});
