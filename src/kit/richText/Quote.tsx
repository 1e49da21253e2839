import type { CustomBlockRenderer } from '@native-html/render';
import { StyleSheet, View } from 'react-native';

import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';

/** A block quote with a quotation mark in the tenant's colour. */
export const Quote: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const colors = useKsUiContext().themeAwareColors;
  const { fontRegular } = useThemeAwareObject(ksUiTheme.textStyles);
  return (
    <View style={styles.quote}>
      <View aria-hidden style={[styles.badge, { backgroundColor: colors['ks-accent-color'] }]}>
        <Text
          maxFontSizeMultiplier={1}
          style={[fontRegular, styles.mark, { color: colors['ks-text-color'] }]}
        >
          “
        </Text>
        <View style={styles.slant} />
      </View>
      <View style={styles.text}>
        <TDefaultRenderer {...props} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  quote: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    marginVertical: ksUiTheme.spacing['ks-spacing-xsmall'],
  },
  badge: { width: 46, height: 36, paddingTop: 5, paddingLeft: 5, overflow: 'hidden' },
  mark: { fontSize: 60, lineHeight: 64 },
  // Cuts the badge's right side off at a slant.
  slant: {
    position: 'absolute',
    top: 4,
    right: -26,
    width: 60,
    height: 20,
    backgroundColor: ksUiTheme.colorsRaw['ks-white'],
    transform: [{ rotate: '-110deg' }],
  },
  text: { flex: 1 },
});
