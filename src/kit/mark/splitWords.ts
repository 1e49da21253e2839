export const lineBreak = '\n';
export const linkPlace = '{{link}}';

/** The words of a text, its line breaks among them. */
export const splitWords = (text: string) =>
  text
    .replace(/[ \t]*\r?\n[ \t]*/g, ` ${lineBreak} `)
    .split(/[ \t]+/)
    .filter(Boolean);
