import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { Text } from '@/platform/text';
import { spacing, textStyles } from '@/theme';

type Props = { items: string[]; textStyle?: StyleProp<TextStyle> };

export const BulletList = ({ items, textStyle = textStyles.paragraph }: Props) => (
  <View>
    {items.map((item) => (
      <View key={item} style={styles.row}>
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
