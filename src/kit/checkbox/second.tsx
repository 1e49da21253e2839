import type { ChoiceState } from '@/kit/base/fieldColors';
import { ksUiTheme, useKsUiContext } from '@/kit/context';
import type { Colors } from '@/theme';

import { Checkbox, type CheckboxProps } from './Checkbox';

type Props = Omit<CheckboxProps, 'checkboxStyles' | 'checkStyle'> & {
  /** Hides the label. */
  modSingle?: boolean;
};

/** A checkbox with other state styles: an error outlines the box, and a disabled box shows no check mark. */
export function SecondCheckbox({ label, modSingle, ...props }: Props) {
  const { check, ...box } = boxColors(props, useKsUiContext().themeAwareColors);
  return (
    <Checkbox
      {...props}
      label={modSingle ? undefined : label}
      checkboxStyles={box}
      checkStyle={{ color: check, fontSize: 10 }}
    />
  );
}

type BoxColors = { borderColor?: string; backgroundColor?: string; check?: string };

function boxColors({ modError, modSuccess, modDisabled }: ChoiceState, colors: Colors): BoxColors {
  const filled = (color: string) => ({ borderColor: color, backgroundColor: color });
  if (modDisabled) return { ...filled(colors['ks-input-disabled-border-color']), check: 'transparent' };
  if (modSuccess) return filled(colors['ks-success-color']);
  if (!modError) return {};
  const error = colors['ks-error-color'];
  return { borderColor: error, backgroundColor: ksUiTheme.colorsRaw['ks-white'], check: error };
}
