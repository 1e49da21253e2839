import { type ReactNode, useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

import { ksUiTheme, useKsUiContext } from '@/kit/context';

import { useKeyboardScroll } from './useKeyboardScroll';

type Props = { bandColor?: string; children: ReactNode };

/** A page's light background, with the tenant's colour above it for overscroll. */
export function PageBackground({ bandColor, children }: Props) {
  const colors = useKsUiContext().themeAwareColors;
  const page = useRef<ViewInstance>(null);
  useKeyboardScroll(page);
  return (
    <View ref={page} style={styles.page}>
      <View style={[styles.band, { backgroundColor: bandColor || colors['ks-accent-color'] }]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: ksUiTheme.colorsRaw['ks-athens-gray-blue'] },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 300 },
});
