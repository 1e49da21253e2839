import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { useTranslation } from '@/i18n';
import { useHyphen } from '@/kit/base/useHyphen';
import { type Option, OptionPicker } from '@/platform/optionPicker';
import { Text } from '@/platform/text';

/** Keeps an empty field as high as a filled one. */
const NO_BREAK_SPACE = '\u00A0';

type Item<Value> = Option<Value> & { key?: string | number };

export type PickerProps<Value> = {
  items: readonly Item<Value>[];
  value?: Value;
  /** Selects the item by its `key`; takes precedence over `value`. */
  itemKey?: string | number;
  onValueChange?: (value: Value) => void;
  /** A first item that means "nothing selected". */
  placeholder?: Item<Value>;
  /** A dark native picker; Android follows the app's theme instead. */
  darkTheme?: boolean;
  disabled?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
  accessibilityLabel: string;
};

type Props<Value> = PickerProps<Value> & { textStyle: StyleProp<TextStyle>; icon: ReactNode };

/** The base of both selects: the selected label and the native picker. */
export function SelectPicker<Value>({ items, value, itemKey, placeholder, ...props }: Props<Value>) {
  const { t } = useTranslation();
  const hyphen = useHyphen(12);
  const options = placeholder ? [placeholder, ...items] : items;
  const chosen =
    options.find((option) => itemKey !== undefined && option.key === itemKey) ??
    options.find((option) => option.value === value) ??
    placeholder;
  return (
    <OptionPicker
      options={options}
      selected={chosen?.value}
      onSelect={props.onValueChange}
      label={props.accessibilityLabel}
      cancelLabel={t('general.cancel.title')}
      disabled={props.disabled}
      isDark={props.darkTheme}
      onOpen={props.onOpen}
      onClose={props.onClose}
    >
      <Text style={props.textStyle}>{hyphen(chosen?.label) || NO_BREAK_SPACE}</Text>
      {props.icon}
    </OptionPicker>
  );
}
