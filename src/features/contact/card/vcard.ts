import { type ContactSharingParams, fullName } from './fields';

const MAX_LINE_BYTES = 75;

const escapeText = (text = '') => text.replace(/[\\,]/g, '\\$&').replace(/\r\n|[\r\n]/g, '\\n');

/** For the parts of N and ORG. Some readers keep the backslash before a semicolon in other values. */
const escapePart = (text?: string) => escapeText(text).replaceAll(';', '\\;');

/** Folds a long line into continuation lines that start with a space, without splitting a character. */
function fold(line: string) {
  const encoder = new TextEncoder();
  let folded = '';
  let length = 0;
  for (const character of line) {
    const bytes = encoder.encode(character).length;
    if (length + bytes > MAX_LINE_BYTES) {
      folded += '\r\n ';
      length = 1;
    }
    folded += character;
    length += bytes;
  }
  return folded;
}

/** The text of a vCard 4.0 (RFC 6350). */
export function propsToVcard(info: ContactSharingParams) {
  const optional = (property: string, value: string) => (value ? [`${property}:${value}`] : []);
  return [
    'BEGIN:VCARD',
    'VERSION:4.0',
    `FN:${escapeText(fullName(info))}`,
    `N:${escapePart(info.lastName)};${escapePart(info.firstName)};;;`,
    ...optional('TEL;TYPE=cell,work', escapeText(info.phone)),
    ...optional('ORG', escapePart(info.organisation)),
    ...optional('EMAIL', escapeText(info.email)),
    ...optional('TITLE', escapeText(info.function)),
    ...optional('NOTE', escapeText(info.note)),
    'END:VCARD',
  ]
    .map((line) => `${fold(line)}\r\n`)
    .join('');
}
