import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import type { TextLine } from './useTextLines';

/** A browser reports no lines, but gives rectangles: one for each line, and one for its hyphen. */
export function useTextLines() {
  const [lines, setLines] = useState<TextLine[]>([]);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const text = (nativeEvent as unknown as { target: HTMLElement }).target;
    const range = document.createRange();
    range.selectNodeContents(text.firstChild!);
    const start = text.getBoundingClientRect();
    const rectangles = [...range.getClientRects()];
    setLines(rectangles.map(({ x, y, width }) => ({ x: x - start.x, y: y - start.y, width })));
  };
  return [lines, { onLayout }] as const;
}
