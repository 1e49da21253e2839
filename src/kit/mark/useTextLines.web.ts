import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import type { TextLine } from './useTextLines';

const oneLine: TextLine[] = [];

/** A browser reports no lines, but gives rectangles: one for each line, and one for its hyphen. */
export function useTextLines() {
  const [lines, setLines] = useState(oneLine);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const text = (nativeEvent as unknown as { target: HTMLElement }).target;
    // An element around the words, such as a link, has rectangles of its own.
    let words: Node = text;
    while (words.firstChild) words = words.firstChild;
    const range = document.createRange();
    range.selectNodeContents(words);
    const start = text.getBoundingClientRect();
    const rectangles = [...range.getClientRects()];
    const lines = rectangles.map(({ x, y, width }) => ({ x: x - start.x, y: y - start.y, width }));
    setLines(lines.length > 1 ? lines : oneLine);
  };
  return [lines, { onLayout }] as const;
}
