import { toggleValue } from '@/shared/lists';

export type FilterOption = { key: string | number; label: string; active: boolean; toggle: () => void };

type Choice<Key> = { key: Key; label: string };

/** Options of which any number can be selected. */
export const checkboxOptions = <Key extends string | number>(
  choices: readonly Choice<Key>[],
  selected: readonly Key[],
  onChange: (selected: Key[]) => void,
): FilterOption[] =>
  choices.map(({ key, label }) => ({
    key,
    label,
    active: selected.includes(key),
    toggle: () => onChange(toggleValue(key, selected)),
  }));

/** Options of which one can be selected. */
export const radioOptions = <Key extends string | number>(
  choices: readonly Choice<Key>[],
  selected: Key | undefined,
  onChange: (selected: Key) => void,
): FilterOption[] =>
  choices.map(({ key, label }) => ({ key, label, active: key === selected, toggle: () => onChange(key) }));
