import config, { isKestria } from '@/config';

import { kestriaArtSans, sourceSansPro } from './fonts';
import { makeBoxShadow } from './makeBoxShadow';
import { makeColors } from './makeColors';
import { makeTextStyles, makeTitles } from './makeText';
import { colorsRaw } from './palette';

export { isLight, mix, rgba } from './colorFunctions';
export type { Fonts } from './fonts';
export type { Colors } from './makeColors';
export { colorsRaw } from './palette';
export {
  breakpoints,
  type Column,
  column,
  form,
  type FormColumn,
  formColumn,
  mobile,
  rem,
  type Spacing,
  spacing,
  typography,
} from './sizes';

/** The semantic colours, derived from the tenant's two brand colours. */
export const colors = makeColors({
  primary: config.colors.primary,
  action: config.colors.action,
  hover: isKestria() ? colorsRaw['ks-curious-blue'] : undefined,
});

/** Readable text colours for use on the brand colours. */
export const colorsContrast = {
  primary: colors['ks-accent-text-color'],
  action: colors['ks-action-text-color'],
};

const shadows = makeBoxShadow(colors['ks-action-color']);
export const boxShadow = {
  ...shadows,
  'ks-base-box-shadow-small': { ...shadows['ks-base-box-shadow-small'], elevation: 3 },
};

export const fonts = isKestria() ? kestriaArtSans : sourceSansPro;
export const textStyles = makeTextStyles(fonts);
export const titles = makeTitles(fonts);
