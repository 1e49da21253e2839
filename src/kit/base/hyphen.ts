import { hyphenateSync } from 'hyphen/nl';

/** A text with invisible marks where its long Dutch words may break. Anything but a text stays what it is. */
export const hyphen = <Value>(value: Value, minWordLength = 8) =>
  typeof value === 'string' ? hyphenateSync(value, { minWordLength }) : value;
