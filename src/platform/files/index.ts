import { Directory, File, Paths } from 'expo-file-system';

import { dataUrlBytes, fileNameOf, isDataUrl, mediaTypeOf, toFileUrl, toPath, uniqueName } from './paths';
import type { FileLocation, Files, WriteOptions } from './types';

export { download } from './download';
export { fileNameOf, shortenFileName, mediaTypeOf, toFileUrl, toPath } from './paths';
export type { FileEntry, FileLocation } from './types';

const pathOf = ({ uri }: File | Directory) => toPath(uri).replace(/\/$/, '');
const fileAt = (location: FileLocation) => new File(toFileUrl(location));

export const DOCUMENT_DIR: Files['DOCUMENT_DIR'] = pathOf(Paths.document);
export const CACHE_DIR: Files['CACHE_DIR'] = pathOf(Paths.cache);

export const fileExists: Files['fileExists'] = async (location) => fileAt(location).exists;

export const listFolder: Files['listFolder'] = async (path) => {
  const folder = new Directory(toFileUrl(path));
  if (!folder.exists) return [];
  return folder.list().map((entry) => {
    // An iPhone lists "/var/…" as "/private/var/…", and "é" as an "e" with a combining accent.
    const name = fileNameOf(pathOf(entry));
    const names = { filename: name.normalize(), path: `${pathOf(folder)}/${name}` };
    return entry instanceof File
      ? { ...names, type: 'file', size: entry.size, lastModified: entry.lastModified ?? 0 }
      : { ...names, type: 'directory', size: 0, lastModified: 0 };
  });
};

export const readFile: Files['readFile'] = async (location) =>
  isDataUrl(location) ? dataUrlBytes(location) : fileAt(location).bytes();

export const moveFile: Files['moveFile'] = async (from, to, { overwrite = false } = {}) => {
  const destination = fileAt(to);
  if (!overwrite && destination.exists) throw new Error('The destination already exists');
  destination.parentDirectory.create({ intermediates: true, idempotent: true });
  await fileAt(from).move(destination, { overwrite });
};

/** Fills a temporary file first, so that a full disk neither leaves half a file nor destroys the one it replaces. */
async function writeAtomically(path: string, fill: (file: File) => unknown, options?: WriteOptions) {
  const temporary = `${CACHE_DIR}/${uniqueName()}`;
  try {
    await fill(fileAt(temporary));
    await moveFile(temporary, path, options);
  } finally {
    await deleteFile(temporary);
  }
}

export const writeFile: Files['writeFile'] = (path, content, options) =>
  writeAtomically(path, (file) => file.write(content), options);

export const copyFile: Files['copyFile'] = (from, to, options) =>
  writeAtomically(
    to,
    (file) => (isDataUrl(from) ? file.write(dataUrlBytes(from)) : fileAt(from).copy(file)),
    options,
  );

export const deleteFile: Files['deleteFile'] = async (location) => {
  const file = fileAt(location);
  if (file.exists) file.delete();
};

// Expo's `fetch` refuses `{ uri, name, type }` in form data, and reads a `File`. On Android that has no `type` when its
// name holds a space or an accent, and the backend wouldn't take the part for a picture.
export const fileForUpload: Files['fileForUpload'] = async (location) =>
  Object.defineProperty(fileAt(location), 'type', { value: mediaTypeOf(location) });
