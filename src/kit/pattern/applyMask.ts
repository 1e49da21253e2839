/** A RegExp accepts one typed character; a string is a literal that the mask inserts. */
export type Position = RegExp | string;
export type Mask = Position[] | ((text: string) => Position[]);

/**
 * Returns the masked text and the raw characters, dropping those that don't fit. A literal is inserted only once the
 * next character is typed, so that it never blocks a backspace.
 */
export function applyMask(text: string, mask: Mask) {
  const positions = typeof mask === 'function' ? mask(text) : mask;
  let masked = '';
  let bare = '';
  let ownCharacters = '';
  let next = 0;
  for (const character of text) {
    let position = positions[next];
    while (typeof position === 'string' && position !== character) {
      ownCharacters += position;
      position = positions[++next];
    }
    if (position === undefined) break;
    if (typeof position !== 'string') {
      if (!position.test(character)) continue;
      bare += character;
    }
    masked += ownCharacters + character;
    ownCharacters = '';
    next++;
  }
  return { masked, bare };
}
