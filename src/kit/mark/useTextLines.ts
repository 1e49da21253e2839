import { useState } from 'react';
import type { TextProps } from 'react-native';

export type TextLine = { x: number; y: number; width: number };
export type TextLinesListener = Pick<TextProps, 'onTextLayout' | 'onLayout'>;

/** Always the same array, so that a text on one line doesn't render again. */
const oneLine: TextLine[] = [];

/** The lines of a text that takes more than one, and the listener that the text needs for it. */
export function useTextLines(): [TextLine[], TextLinesListener] {
  const [lines, setLines] = useState(oneLine);
  return [
    lines,
    {
      onTextLayout: ({ nativeEvent }) => setLines(nativeEvent.lines.length > 1 ? nativeEvent.lines : oneLine),
    },
  ];
}
