import type { MixedStyleRecord } from '@native-html/render';

import { useFontScale } from '@/platform/display';
import { MAX_FONTSIZE_MULTIPLIER } from '@/platform/text';

const isTextSize = (property: string) => property === 'fontSize' || property === 'lineHeight';

/** In the browser the library's text doesn't follow the simulated font scale. */
export function useEnlarged(styles: MixedStyleRecord): MixedStyleRecord {
  const scale = Math.min(useFontScale(), MAX_FONTSIZE_MULTIPLIER);
  const grow = (style: object) =>
    Object.entries(style).map(([name, value]) => [name, isTextSize(name) ? value * scale : value]);
  return Object.fromEntries(
    Object.entries(styles).map(([tag, style]) => [tag, Object.fromEntries(grow(style))]),
  );
}
