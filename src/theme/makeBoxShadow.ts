import { colorsRaw } from './palette';
import { rem } from './sizes';

const shadow = (shadowColor: string, shadowOpacity: number, radius: number) => ({
  shadowColor,
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity,
  shadowRadius: rem(radius),
});

/** The shadows, given the colour of the focus glow. */
export const makeBoxShadow = (focusColor: string) => ({
  'ks-base-box-shadow': shadow(colorsRaw['ks-black'], 0.3, 2.1),
  'ks-base-box-shadow-small': shadow(colorsRaw['ks-black'], 0.1, 1),
  'ks-base-box-shadow-light': shadow(colorsRaw['ks-black'], 0.1, 2.1),
  'ks-focus-box-shadow': shadow(focusColor, 0.1, 2.1),
});
