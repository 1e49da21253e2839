import type { ReactNode } from 'react';

export type Option<Value> = { label: string; value: Value };

/** Shows its children; a press on them opens the system's own list, from which one option is chosen. */
export type OptionPickerProps<Value> = {
  options: readonly Option<Value>[];
  /** May be a value that no option has. */
  selected?: Value;
  onSelect?: (value: Value) => void;
  /** What is chosen here, for screen readers; they read the selected option too. */
  label?: string;
  /** The text that closes the list without a choice, where the list needs one. */
  cancelLabel: string;
  disabled?: boolean;
  /** Shows the list in dark colours, where the system lets an app choose. */
  isDark?: boolean;
  onOpen?: () => void;
  onClose?: () => void;
  children: ReactNode;
  testID?: string;
};
