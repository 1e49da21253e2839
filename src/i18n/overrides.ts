import { isRecord } from '@/config/record';

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** Drops the tenant's text overrides that would break a screen: null, or of another type than the catalogue's. */
export function usableOverrides(overrides: Record<string, unknown>, catalogue: Record<string, unknown>) {
  const usable: Record<string, unknown> = {};
  for (const [key, text] of Object.entries(overrides)) {
    const original = catalogue[key];
    if (original !== undefined && kindOf(original) !== kindOf(text)) continue;
    if (isRecord(text)) usable[key] = usableOverrides(text, isRecord(original) ? original : {});
    else if (typeof text === 'string' || (Array.isArray(text) && !text.includes(null))) usable[key] = text;
  }
  return usable;
}
