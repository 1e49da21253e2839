import { Children, type ReactNode } from 'react';

import { LARGE_TEXT_ABOVE } from './fontScales';
import { hyphen } from './hyphen';

/** About this many letters of body text fit on a line of the narrowest phone, at the normal text size. */
const LETTERS_PER_LINE = 32;

/** Shorter words have no syllables worth splitting. */
const SHORTEST_WORD = 5;

/** Only plain words: a hyphen in a URL or an e-mail address would look like a part of it. */
const WORD = /^\(?[a-zà-ÿ]+[).,:;!?]*$/i;

/** Adds soft hyphens to words that are wider than a line in large text. Without them they break at any letter. */
export function breakLongWords(text: string, fontScale: number) {
  if (fontScale <= LARGE_TEXT_ABOVE) return text;
  return text.replace(/\S+/g, (word) =>
    word.length * fontScale >= LETTERS_PER_LINE && WORD.test(word) ? hyphen(word, SHORTEST_WORD) : word,
  );
}

/** The same for the children of a `Text`. Selectable text is left alone: the hyphens would be copied with it. */
export function withBreaks(
  { children, selectable }: { children?: ReactNode; selectable?: boolean },
  fontScale: number,
): ReactNode {
  if (selectable || fontScale <= LARGE_TEXT_ABOVE) return children;
  const broken = (child: ReactNode) => (typeof child === 'string' ? breakLongWords(child, fontScale) : child);
  return Array.isArray(children) ? Children.map(children, broken) : broken(children);
}
