import { StyleSheet, View } from 'react-native';

import type { FieldState } from '@/kit/base/fieldColors';
import { useKsUiContext } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { FieldRing, useFieldStyle } from '@/kit/input/fieldStyle';
import { useBoolean } from '@/shared/hooks/useBoolean';

import { type PickerProps, SelectPicker } from './SelectPicker';

export type SelectProps<Value> = FieldState &
  Omit<PickerProps<Value>, 'disabled' | 'onOpen' | 'onClose'> & { onBlur?: () => void };

/** Shows the selected item; a press opens the native picker. */
export function Select<Value>(props: SelectProps<Value>) {
  const { modError, modSuccess, modDisabled } = props;
  const [isOpen, { on, off }] = useBoolean();
  const fieldStyle = useFieldStyle(props);
  const colors = useKsUiContext().themeAwareColors;
  const arrowColor = modError ? 'ks-error-color' : modSuccess ? 'ks-success-color' : 'ks-action-color';

  const close = () => {
    props.onBlur?.();
    off();
  };
  return (
    <FieldRing isOn={isOpen}>
      <SelectPicker
        {...props}
        disabled={modDisabled}
        onOpen={on}
        onClose={close}
        textStyle={[fieldStyle, styles.text]}
        icon={
          <View style={styles.arrow}>
            <KsUiIcon name="arrow-down-fat" size={16} color={colors[arrowColor]} />
          </View>
        }
      />
    </FieldRing>
  );
}

const styles = StyleSheet.create({
  text: { minHeight: 46, paddingLeft: 10, paddingRight: 36, paddingVertical: 12 },
  arrow: { position: 'absolute', top: 0, right: 10, bottom: 0, justifyContent: 'center' },
});
