import type { ChoiceState } from '@/kit/base/fieldColors';
import { ksUiTheme } from '@/kit/context';
import type { Colors } from '@/theme';

const { colorsRaw } = ksUiTheme;

/** `main` colours the border and the panel, `tint` the text's background, `mark` the selection mark. */
export function tileColors({ checked, modError, modSuccess, modDisabled }: ChoiceState, colors: Colors) {
  if (modDisabled) return { main: colorsRaw['ks-mischka'], tint: '#f4f5f7', mark: 'transparent' };
  if (modSuccess) return { main: colorsRaw['ks-limeade'], tint: '#f7fae5', mark: colorsRaw['ks-limeade'] };
  if (modError) return { main: colorsRaw['ks-punch'], tint: '#fbe6e6', mark: colorsRaw['ks-punch'] };
  const main = checked ? colors['ks-action-color'] : colorsRaw['ks-mischka'];
  return { main, tint: 'transparent', mark: colorsRaw['ks-white'] };
}
