import { useState } from 'react';
import type { TextProps } from 'react-native';

export type TextLine = { x: number; y: number; width: number };

/** The lines that a text takes, and the listener that the text needs for it. */
export function useTextLines(): [TextLine[], Pick<TextProps, 'onTextLayout' | 'onLayout'>] {
  const [lines, setLines] = useState<TextLine[]>([]);
  return [lines, { onTextLayout: ({ nativeEvent }) => setLines(nativeEvent.lines) }];
}
