import type { IncomingMessage } from 'node:http';
import { buffer } from 'node:stream/consumers';

import busboy from 'busboy';

type UploadedFile = { field: string; name: string; type: string; bytes: Buffer };

export type RequestBody = {
  /** The parsed JSON, or the text fields of a form; empty for any other body. */
  body: Record<string, unknown>;
  /** The files of a multipart form. */
  files: UploadedFile[];
  /** The body as it was sent. */
  bytes: Buffer;
};

function parseJson(bytes: Buffer) {
  try {
    return (JSON.parse(bytes.toString()) ?? {}) as Record<string, unknown>;
  } catch {
    return {};
  }
}

async function parseMultipart({ headers }: IncomingMessage, bytes: Buffer) {
  const body: Record<string, unknown> = {};
  const files: UploadedFile[] = [];
  await new Promise((resolve, reject) => {
    busboy({ headers, defParamCharset: 'utf8' })
      .on('field', (name, value) => (body[name] = name in body ? [body[name], value].flat() : value))
      .on('file', (field, stream, { filename: name = '', mimeType: type }) => {
        const chunks: Buffer[] = [];
        stream.on('data', (chunk: Buffer) => chunks.push(chunk));
        stream.on('end', () => files.push({ field, name, type, bytes: Buffer.concat(chunks) }));
        stream.on('error', reject);
      })
      .on('error', reject)
      .on('close', resolve)
      .end(bytes);
  });
  return { body, files };
}

/** Rejects a malformed multipart body. JSON is read whatever the content type says, which suits curl. */
export async function readBody(incoming: IncomingMessage): Promise<RequestBody> {
  const bytes = await buffer(incoming);
  const isMultipart = incoming.headers['content-type']?.startsWith('multipart/form-data');
  if (isMultipart) return { ...(await parseMultipart(incoming, bytes)), bytes };
  return { body: parseJson(bytes), files: [], bytes };
}
