import type { FileLocation } from './types';

/** A "%" that starts no valid escape is part of the text. */
const decode = (text: string) =>
  text.replace(/(%[\da-f]{2})+/gi, (escapes) => {
    try {
      return decodeURIComponent(escapes);
    } catch {
      return escapes;
    }
  });

/** The path of a "file:" URL. Any other location is returned unchanged. */
export const toPath = (location: FileLocation) =>
  location.startsWith('file:') ? decode(location.replace(/^file:\/*/, '/')) : location;

/** The "file://" URL of a path. Other URLs are returned unchanged. */
export function toFileUrl(location: FileLocation) {
  const path = toPath(location);
  return path.startsWith('/') ? `file://${path.split('/').map(encodeURIComponent).join('/')}` : location;
}

export const fileNameOf = (location: FileLocation) => toPath(location).replace(/^.*\//s, '');

/** Prevents path traversal through an untrusted file name. */
export const withoutSeparators = (name: string) => name.replace(/[/\\]/g, ' ');

/** The most that file systems allow. iOS takes an accented letter apart, which makes it longer. */
const MAX_NAME_BYTES = 255;

/** Cuts a name so that a file named `name + ending` can be stored. */
export function shortenFileName(name: string, ending: string) {
  let start = name.slice(0, MAX_NAME_BYTES);
  while (start && new TextEncoder().encode((start + ending).normalize('NFD')).length > MAX_NAME_BYTES)
    start = start.slice(0, -1);
  return start;
}

export const uniqueName = () => `${Date.now().toString(36)}${Math.random().toString(36).slice(2)}`;

export const isDataUrl = (location: FileLocation) => location.startsWith('data:');

export function dataUrlBytes(url: string) {
  const header = /^data:[^,]*;base64,/.exec(url)?.[0];
  if (!header) throw new Error('The data URL is not base64');
  const binary = atob(decode(url.slice(header.length)).replace(/\s/g, ''));
  const bytes = new Uint8Array(binary.length);
  for (let index = 0; index < binary.length; index++) bytes[index] = binary.charCodeAt(index);
  return bytes;
}

const mediaTypes = new Map([
  ['jpeg', 'image/jpeg'],
  ['jpg', 'image/jpeg'],
  ['pdf', 'application/pdf'],
  ['png', 'image/png'],
]);

/** By extension, for the kinds of file that the app stores. */
export const mediaTypeOf = (name: string) => mediaTypes.get(name.replace(/^.*\./s, '').toLowerCase());
