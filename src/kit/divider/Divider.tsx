import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ksUiTheme } from '@/kit/context';
import type { SpacingSize } from '@/kit/spacing/Spacing';
import { tID } from '@/shared/testId';

const { colorsRaw, spacing } = ksUiTheme;

export type DividerProps = {
  style?: 'solid' | 'diagonal-stripes';
  /** The margin above and below. */
  verticalSpacing?: SpacingSize;
  diagonalStripesWidth?: number;
  testID?: string;
};

const STRIPE_WIDTH = 8;

export function Divider({ style = 'solid', verticalSpacing, diagonalStripesWidth, testID }: DividerProps) {
  const window = useWindowDimensions();
  const marginVertical = verticalSpacing && spacing[`ks-spacing-${verticalSpacing}`];
  if (style === 'solid') {
    return <View style={[styles.line, { marginVertical }]} {...tID('divider.solid', { testID })} />;
  }
  const stripes = Math.ceil((diagonalStripesWidth || window.width) / STRIPE_WIDTH);
  return (
    <View
      style={[styles.stripes, { marginVertical, width: diagonalStripesWidth || undefined }]}
      {...tID('divider.diagonal-stripes', { testID })}
    >
      {Array.from({ length: stripes }, (_, index) => (
        <View key={index} style={styles.stripe} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { width: '100%', height: 1, backgroundColor: colorsRaw['ks-mischka'] },
  stripes: { flexDirection: 'row', alignItems: 'center', height: 5, overflow: 'hidden' },
  stripe: {
    width: STRIPE_WIDTH,
    height: 1,
    backgroundColor: colorsRaw['ks-mischka'],
    transform: [{ rotate: '-45deg' }],
  },
});
