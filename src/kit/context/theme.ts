import { kestria } from '@/config/constants';
import { kestriaArtSans, sourceSansPro } from '@/theme/fonts';
import { makeBoxShadow } from '@/theme/makeBoxShadow';
import { contrast, makeColors } from '@/theme/makeColors';
import { makeTextStyles, makeTitles } from '@/theme/makeText';
import { colorsRaw } from '@/theme/palette';
import { breakpoints, column, form, formColumn, mobile, spacing, typography } from '@/theme/sizes';

type Tenant = { tenant?: string };
type Brand = { colors: { primary: string; action: string } };

export const isKestria = (tenant?: string) => tenant?.toLowerCase() === kestria;

const fonts = (tenant?: string) => (isKestria(tenant) ? kestriaArtSans : sourceSansPro);

/** The design tokens for the kit's components. */
export const ksUiTheme = {
  boxShadow: makeBoxShadow(colorsRaw['ks-science-blue']),
  breakpoints,
  /** The semantic colours for a context's brand colours. */
  themeAwareColors: ({ colors }: Brand) => makeColors({ ...colors, errorIcon: colorsRaw['ks-valencia-red'] }),
  /** A readable text colour for use on a background colour. */
  colorsContrast: contrast,
  colorsRaw,
  column,
  fonts,
  form,
  formColumn,
  mobile,
  spacing,
  textStyles: ({ tenant }: Tenant) => makeTextStyles(fonts(tenant)),
  titles: ({ tenant }: Tenant) => makeTitles(fonts(tenant)),
  typography,
};
