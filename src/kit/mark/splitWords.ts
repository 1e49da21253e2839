export const lineBreak = '\n';
export const linkPlace = '{{link}}';

/** The words of a text, its line breaks among them. */
export const splitWords = (text: string) =>
  text
    .replace(/[ \t]*\r?\n[ \t]*/g, ` ${lineBreak} `)
    .split(/[ \t]+/)
    .filter(Boolean);

export type LinkPosition = {
  /** The position of the word that the link stands before, from 0. */
  startPositionIndex: number;
  /** The link takes the place of `replaceCounter` words. */
  isReplacing?: boolean;
  replaceCounter?: number;
};

/** The words with a link among them. Each keeps the position it had, which `boldWords` refers to. */
export function placeLink(words: string[], link?: LinkPosition) {
  const placed = words.map((word, position) => ({ word, position }));
  if (link && link.startPositionIndex < words.length) {
    const replaced = link.isReplacing ? (link.replaceCounter ?? 0) : 0;
    placed.splice(link.startPositionIndex, replaced, { word: linkPlace, position: -1 });
  }
  return placed;
}
