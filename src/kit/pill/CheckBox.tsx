import { StyleSheet } from 'react-native';

import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

const white = ksUiTheme.colorsRaw['ks-white'];

type Props = Pick<PressableProps, 'onPress' | 'disabled' | 'aria-label'> & {
  checked?: boolean;
  borderColor: string;
};

/** The checkbox that fills the left end of a pill. */
export function CheckBox({ checked = false, borderColor, ...props }: Props) {
  const colors = useKsUiContext().themeAwareColors;
  const width = 24 * useFontSizeMultiplier();
  return (
    <Pressable
      {...props}
      role="checkbox"
      aria-checked={checked}
      style={({ pressed }) => [
        styles.box,
        { width, borderColor, backgroundColor: checked ? colors['ks-action-color'] : undefined },
        pressed && { backgroundColor: colors['ks-input-hover-background-color'] },
      ]}
      {...tID('checkbox')}
    >
      {checked && <KsUiIcon name="check" size={8} color={white} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderRightWidth: 1,
    borderTopLeftRadius: 2,
    borderBottomLeftRadius: 2,
  },
});
