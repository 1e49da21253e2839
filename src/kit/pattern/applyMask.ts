/** A class accepts one typed character, a text is written by the mask itself. */
export type Position = RegExp | string;
export type Mask = Position[] | ((text: string) => Position[]);

/**
 * The text in the mask's shape, and what of it was typed. Characters that don't fit are left out. The mask's own
 * characters follow only once a further one is typed, so that they never stand in the way of a backspace.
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
