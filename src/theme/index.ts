import config, { isKestria } from '@/config';

import { kestriaArtSans, sourceSansPro } from './fonts';
import { makeBoxShadow } from './makeBoxShadow';
import { contrast, makeColors } from './makeColors';
import { makeTextStyles, makeTitles } from './makeText';
import { colorsRaw } from './palette';

export { mix, rgba } from './colorFunctions';
export type { Fonts } from './fonts';
export type { Color, Colors } from './makeColors';
export { colorsRaw, type RawColor } from './palette';
export * from './sizes';

const primary = config.colors.primary || colorsRaw['ks-yellow'];
const action = config.colors.action || colorsRaw['ks-science-blue'];

/** The colours by role, in the tenant's two brand colours. */
export const colors = makeColors({
  primary,
  action,
  hover: isKestria() ? colorsRaw['ks-curious-blue'] : undefined,
});

/** The text colours that read on the brand colours. */
export const colorsContrast = { primary: contrast(primary), action: contrast(action) };

const shadows = makeBoxShadow(colors['ks-action-color']);
export const boxShadow = {
  ...shadows,
  'ks-base-box-shadow-small': { ...shadows['ks-base-box-shadow-small'], elevation: 3 },
};

export const fonts = isKestria() ? kestriaArtSans : sourceSansPro;
export const textStyles = makeTextStyles(fonts);
export const titles = makeTitles(fonts);
