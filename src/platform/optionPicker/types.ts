import type { ReactNode } from 'react';

export type Option<Value> = { label: string; value: Value };

/** Renders its children; pressing them opens the native single-choice picker. */
export type OptionPickerProps<Value> = {
  options: readonly Option<Value>[];
  /** May be a value that no option has. */
  selected?: Value;
  onSelect?: (value: Value) => void;
  /** The accessibility label; screen readers add the selected option. */
  label?: string;
  /** The label of the cancel button, on platforms that have one. */
  cancelLabel: string;
  disabled?: boolean;
  /** Shows the list in dark colours, where the system lets an app choose. */
  isDark?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
  children: ReactNode;
  testID?: string;
};
