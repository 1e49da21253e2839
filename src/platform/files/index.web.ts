import { disk, failIfAsked } from '../simulated';
import { dataUrlBytes, fileNameOf, isDataUrl, mediaTypeOf, toPath } from './paths';
import type { FileEntry, FileLocation, Files, WriteOptions } from './types';

export { download } from './download';
export { fileNameOf, shortenFileName, mediaTypeOf, toFileUrl, toPath } from './paths';
export type { FileEntry, FileLocation } from './types';

export const DOCUMENT_DIR: Files['DOCUMENT_DIR'] = `${disk.ROOT}/documents`;
export const CACHE_DIR: Files['CACHE_DIR'] = `${disk.ROOT}/cache`;

async function read(location: FileLocation): Promise<Blob> {
  if (isDataUrl(location)) return new Blob([dataUrlBytes(location)]);
  const file = await disk.get(toPath(location));
  if (!file) throw new Error('The file does not exist');
  return file.content;
}

async function write(location: FileLocation, content: Blob, { overwrite = false }: WriteOptions = {}) {
  const path = toPath(location);
  if (!path.startsWith(`${disk.ROOT}/`)) throw new Error('The app may not write there');
  await disk.put({ path, content, lastModified: Date.now() }, overwrite);
}

export const fileExists: Files['fileExists'] = async (location) => !!(await disk.get(toPath(location)));

export const listFolder: Files['listFolder'] = async (path) => {
  const folder = toPath(path).replace(/\/?$/, '/');
  failIfAsked('list', folder);
  const entries = new Map<string, FileEntry>();
  for (const { path, content, lastModified } of await disk.filesBelow(folder)) {
    const [filename = '', ...deeper] = path.slice(folder.length).split('/');
    entries.set(
      filename,
      deeper.length > 0
        ? { filename, path: folder + filename, type: 'directory', size: 0, lastModified: 0 }
        : { filename, path, type: 'file', size: content.size, lastModified },
    );
  }
  return [...entries.values()];
};

export const readFile: Files['readFile'] = async (location) =>
  new Uint8Array(await (await read(location)).arrayBuffer());

export const writeFile: Files['writeFile'] = async (path, content, options) => {
  failIfAsked('write', path);
  await write(path, new Blob([content as BlobPart]), options);
};

export const copyFile: Files['copyFile'] = async (from, to, options) => {
  failIfAsked('copy', to);
  await write(to, await read(from), options);
};

export const moveFile: Files['moveFile'] = async (from, to, { overwrite = false } = {}) => {
  failIfAsked('move', to);
  const file = await disk.get(toPath(from));
  if (!file) throw new Error('The file does not exist');
  await disk.put({ ...file, path: toPath(to) }, overwrite);
  if (file.path !== toPath(to)) await disk.remove(file.path);
};

export const deleteFile: Files['deleteFile'] = async (location) => {
  failIfAsked('delete', toPath(location));
  await disk.remove(toPath(location));
};

export const fileForUpload: Files['fileForUpload'] = async (location) =>
  new File([await read(location)], fileNameOf(location), { type: mediaTypeOf(location) });
