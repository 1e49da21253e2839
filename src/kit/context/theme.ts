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

/** The design tokens for components that draw in the colours and fonts of their context. */
export const ksUiTheme = {
  boxShadow: makeBoxShadow(colorsRaw['ks-science-blue']),
  breakpoints,
  /** The colours by role, in the brand colours of a context. */
  themeAwareColors: ({ colors }: Brand) => makeColors({ ...colors, errorIcon: colorsRaw['ks-valencia-red'] }),
  /** The text colour that reads on a colour. */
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
