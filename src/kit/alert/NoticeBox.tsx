import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';

type Props = {
  icon?: ReactNode;
  /** Rendered in the top right corner. */
  closeButton?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A bordered box with an icon before its texts. */
export function NoticeBox({ icon, closeButton, style, children }: Props) {
  // With large text, long words don't fit beside the icon.
  const isTextLarge = useFontSizeMultiplier() >= 2;
  return (
    <View style={[styles.box, isTextLarge && styles.column, style]}>
      {icon}
      <View style={[!isTextLarge && styles.texts, !isTextLarge && !!closeButton && styles.besideClose]}>
        {children}
      </View>
      {!!closeButton && <View style={styles.close}>{closeButton}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'flex-start', gap: 13, padding: 15, borderWidth: 1 },
  column: { flexDirection: 'column', alignItems: 'stretch' },
  texts: { flex: 1 },
  besideClose: { paddingRight: 20 },
  close: { position: 'absolute', top: 0, right: 0 },
});
