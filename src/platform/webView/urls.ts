import type { LoadError } from './types';

export const isWebUrl = (url: string) => /^https?:\/\//i.test(url);

export const unsupportedUrl: LoadError = { code: -1, description: 'Not an http or https URL' };

export function originOf(url: string) {
  try {
    return new URL(url).origin;
  } catch {
    return 'null';
  }
}
