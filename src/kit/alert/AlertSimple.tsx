import { StyleSheet, View } from 'react-native';

import { useKsUiContext } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { Mark, type MarkProps } from '@/kit/mark/Mark';
import { tID } from '@/shared/testId';
import type { Colors } from '@/theme';

export type AlertSimpleProps = {
  title: string;
  icon?: { name: IconName; color: keyof Colors };
  mark?: Pick<MarkProps, 'variant' | 'size' | 'textFont'>;
  testID?: string;
};

/** A one-line hint. */
export function AlertSimple({
  title,
  icon = { name: 'hand-hint', color: 'ks-info-text-color' },
  mark = { variant: 'accent', size: 'xsmall', textFont: 'medium' },
  testID,
}: AlertSimpleProps) {
  const colors = useKsUiContext().themeAwareColors;
  return (
    <View style={styles.row} {...tID('alert', { testID })}>
      <KsUiIcon name={icon.name} size={18} color={colors[icon.color]} {...tID('alert-icon', { testID })} />
      <Mark {...mark} style={styles.text} {...tID('alert-title', { testID })}>
        {title}
      </Mark>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 }, text: { flex: 1 } });
