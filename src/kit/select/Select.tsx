import { StyleSheet, View } from 'react-native';

import type { FieldState } from '@/kit/base/fieldColors';
import { useKsUiContext } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { FieldRing, useFieldStyle } from '@/kit/input/fieldStyle';
import { useTranslation } from '@/i18n';
import { type Option, OptionPicker } from '@/platform/optionPicker';
import { Text } from '@/platform/text';
import { useBoolean } from '@/shared/hooks/useBoolean';

/** Keeps an empty field as high as a filled one. */
const NO_BREAK_SPACE = '\u00A0';

export type SelectProps<Value> = FieldState & {
  items: readonly Option<Value>[];
  value?: Value;
  onValueChange?: (value: Value) => void;
  onBlur?: () => void;
  /** A first item that stands for "nothing chosen". */
  placeholder?: Option<Value>;
  accessibilityLabel: string;
};

/** Shows the chosen item; a press opens the system's own list. */
export function Select<Value>(props: SelectProps<Value>) {
  const { items, value, placeholder, accessibilityLabel, modError, modSuccess, modDisabled } = props;
  const { t } = useTranslation();
  const [isOpen, { on, off }] = useBoolean();
  const fieldStyle = useFieldStyle(props);
  const colors = useKsUiContext().themeAwareColors;
  const arrowColor = modError ? 'ks-error-color' : modSuccess ? 'ks-success-color' : 'ks-action-color';

  const options = placeholder ? [placeholder, ...items] : items;
  const close = () => {
    props.onBlur?.();
    off();
  };
  return (
    <FieldRing isOn={isOpen}>
      <OptionPicker
        options={options}
        selected={value}
        onSelect={props.onValueChange}
        label={accessibilityLabel}
        cancelLabel={t('general.cancel.title')}
        disabled={modDisabled}
        onOpen={on}
        onClose={close}
      >
        <Text style={[fieldStyle, styles.text]}>
          {(options.find((option) => option.value === value) ?? placeholder)?.label || NO_BREAK_SPACE}
        </Text>
        <View style={styles.arrow}>
          <KsUiIcon name="arrow-down-fat" size={16} color={colors[arrowColor]} />
        </View>
      </OptionPicker>
    </FieldRing>
  );
}

const styles = StyleSheet.create({
  text: { minHeight: 46, paddingLeft: 10, paddingRight: 36, paddingVertical: 12 },
  arrow: { position: 'absolute', top: 0, right: 10, bottom: 0, justifyContent: 'center' },
});
