import { device } from '@/platform/device';

/** Adds a missing scheme, as in "www.example.org". Android needs the scheme in lower case. */
export function ensureProtocol(website: string) {
  const [, scheme = 'https', rest] = /^(?:(https?):\/\/|\/\/)?(.*)$/is.exec(website.trim())!;
  return `${scheme.toLowerCase()}://${rest}`;
}

/** A URL that searches for a place in the phone's maps app. */
export function mapsUrl(query: string) {
  const prefix = device.system === 'android' ? 'geo:0,0?q=' : 'https://maps.apple.com/?q=';
  return prefix + encodeURIComponent(query);
}

export const stripProtocol = (url: string) => url.replace(/^https?:\/\//i, '');

/** The `tel:` URL of a formatted phone number. The "(0)" of "+32 (0)2 …" is dropped. */
export function phoneUrl(phone: string) {
  const isInternational = /^[\s(]*\+/.test(phone);
  const digits = (isInternational ? phone.replace('(0)', '') : phone).replace(/\D/g, '');
  return `tel:${isInternational ? '+' : ''}${digits}`;
}
