import type { MixedStyleRecord } from '@native-html/render';

import { ksUiTheme, type ThemeAwareInput } from '@/kit/context';
import { rgba } from '@/theme';

const { colorsRaw, spacing, typography } = ksUiTheme;

export const classStyles: MixedStyleRecord = {
  'ol-ol': { listStyleType: 'lower-alpha' },
  'li-p': { marginTop: 0 },
};

/** By default the renderer sets a weight or style for these, and Android would then replace the font by its own. */
const boldTags = ['b', 'strong', 'th', 'dt', 'h5', 'h6'];
const italicTags = ['i', 'em', 'cite', 'dfn', 'var', 'address', 'figcaption'];

type Input = ThemeAwareInput & { multiplier: number; isIntro?: boolean };

export function tagStyles({
  tenant,
  themeAwareColors: colors,
  multiplier,
  isIntro,
}: Input): MixedStyleRecord {
  const { normal, italic } = ksUiTheme.fonts(tenant);
  const titles = ksUiTheme.titles({ tenant });

  const text = { fontSize: typography['ks-base-font-size'], lineHeight: 24 };
  const intro = { fontSize: typography['ks-large-font-size'], lineHeight: 27 };
  // Bold and italic come from the font family alone.
  const plain = { fontWeight: 'normal', fontStyle: 'normal' } as const;
  const strong = { ...plain, fontFamily: normal.medium };
  const emphasis = { ...plain, fontFamily: italic.regular };
  const list = { marginTop: 9, marginBottom: 2.5, paddingLeft: spacing['ks-spacing-normal'] * multiplier };
  // Already large, so it scales only once the surrounding text reaches its size.
  const quoteSize = Math.max(34 / multiplier, text.fontSize);

  return {
    body: {
      ...(isIntro ? intro : text),
      fontFamily: normal.regular,
      color: isIntro ? colorsRaw['ks-pale-sky'] : colors['ks-text-color'],
    },
    a: { color: colors['ks-action-color'], textDecorationColor: colors['ks-action-color'] },
    p: { marginVertical: spacing['ks-spacing-xsmall'] },
    ...Object.fromEntries(boldTags.map((tag) => [tag, strong])),
    ...Object.fromEntries(italicTags.map((tag) => [tag, emphasis])),
    mark: { backgroundColor: rgba(colors['ks-outline-color'], 0.3), color: colors['ks-text-color'] },
    ul: list,
    ol: list,
    li: { ...text, marginBottom: 2.5, paddingLeft: 5 },
    code: { fontSize: text.fontSize, backgroundColor: colorsRaw['ks-athens-gray'], padding: 2 },
    pre: {
      padding: 15,
      backgroundColor: colorsRaw['ks-mine-shaft'],
      color: colorsRaw['ks-white'],
      fontFamily: normal.regular,
    },
    blockquote: {
      fontSize: quoteSize,
      lineHeight: quoteSize * 1.5,
      margin: 0,
      marginBottom: 20,
      paddingLeft: 10,
    },
    h1: { ...titles[1], ...plain },
    h2: { ...titles[2], ...plain },
    h3: { ...titles[3], ...plain },
    h4: { ...titles[4], ...plain },
  };
}
