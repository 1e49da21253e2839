import { hyphenateSync } from 'hyphen/nl';

/** Inserts soft hyphens into long Dutch words. Values other than strings are returned unchanged. */
export const hyphen = <Value>(value: Value, minWordLength = 8) =>
  typeof value === 'string' ? hyphenateSync(value, { minWordLength }) : value;
