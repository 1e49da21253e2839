import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import { spacing, textStyles } from '@/theme';

type Props = { items: ReactNode[]; textStyle?: StyleProp<TextStyle>; testID?: string };

export const BulletList = ({ items, textStyle = textStyles.paragraph, testID }: Props) => (
  <View>
    {items.map((item, index) => (
      <View key={index} style={styles.row} {...tID(`bullet.${index}`, { testID })}>
        <Text aria-hidden style={textStyle}>
          •
        </Text>
        <Text style={[textStyle, styles.text]}>{item}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing['ks-spacing-xsmall'] },
  text: { flex: 1 },
});
