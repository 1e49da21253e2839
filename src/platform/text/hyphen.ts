import createHyphenator, { type HyphenationFunctionSync } from 'hyphen';
import patterns from 'hyphen/patterns/nl';

// Not the one of `hyphen/nl`, which sets up three more that nothing uses.
const hyphenateSync = createHyphenator(patterns) as HyphenationFunctionSync;

/** Inserts soft hyphens into long Dutch words. Values other than strings are returned unchanged. */
export const hyphen = <Value>(value: Value, minWordLength = 8) =>
  typeof value === 'string' ? hyphenateSync(value, { minWordLength }) : value;
