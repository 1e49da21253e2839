import { StyleSheet } from 'react-native';

import type { Fonts } from './fonts';
import { colorsRaw } from './palette';
import { rem, typography } from './sizes';

const color = colorsRaw['ks-mine-shaft'];

export const makeTextStyles = ({ normal }: Fonts) =>
  StyleSheet.create({
    textCenter: { textAlign: 'center' },
    fontBold: { fontFamily: normal.bold },
    fontMedium: { fontFamily: normal.medium },
    fontRegular: { fontFamily: normal.regular },
    paragraph: {
      fontFamily: normal.regular,
      fontSize: typography['ks-base-font-size'],
      lineHeight: typography['ks-base-font-size'] * typography['ks-base-line-height'],
      color,
    },
    body: {
      fontFamily: normal.medium,
      fontSize: typography['ks-large-font-size'],
      lineHeight: rem(2.7),
      color,
    },
    'body-small': {
      fontFamily: normal.medium,
      fontSize: typography['ks-base-font-size'],
      lineHeight: rem(1.92),
      color,
      marginBottom: rem(0.5),
    },
    'body-xsmall': {
      fontFamily: normal.regular,
      fontSize: typography['ks-sm-font-size'],
      lineHeight: rem(1.7),
      color,
    },
    'body-xxsmall': {
      fontFamily: normal.regular,
      fontSize: typography['ks-xxs-font-size'],
      lineHeight: rem(1.4),
      color,
    },
  });

/** Heading styles by level. */
export function makeTitles({ normal }: Fonts) {
  const title = (fontSize: number, marginBottom: number, lineHeight: number) => ({
    fontFamily: normal.medium,
    fontSize: rem(fontSize),
    marginBottom: rem(marginBottom),
    lineHeight: rem(lineHeight),
  });
  return {
    1: title(3, 3, 3.54),
    2: title(2.6, 1.5, 3.224),
    3: title(2.2, 1.5, 2.86),
    4: title(2, 1.5, 2.8),
    5: title(1.8, 1.2, 2.52),
    6: title(1.8, 1, 2.592),
  };
}
