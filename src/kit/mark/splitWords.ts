export const lineBreak = '\n';
export const linkPlace = '{{link}}';

/** Splits a text into words and line breaks. */
export const splitWords = (text: string) =>
  text
    .replace(/[ \t]*\r?\n[ \t]*/g, ` ${lineBreak} `)
    .split(/[ \t]+/)
    .filter(Boolean);

export type LinkPosition = {
  /** The zero-based index of the word before which the link is inserted. */
  startPositionIndex: number;
  /** The link replaces `replaceCounter` words. */
  isReplacing?: boolean;
  replaceCounter?: number;
};

/** Inserts a link among the words. Each word keeps its original index, which `boldWords` refers to. */
export function placeLink(words: string[], link?: LinkPosition) {
  const placed = words.map((word, position) => ({ word, position }));
  if (link && link.startPositionIndex < words.length) {
    const replaced = link.isReplacing ? (link.replaceCounter ?? 0) : 0;
    placed.splice(link.startPositionIndex, replaced, { word: linkPlace, position: -1 });
  }
  return placed;
}
