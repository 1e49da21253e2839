import { useState } from 'react';

import { MAX_FONTSIZE_MULTIPLIER } from '@/config/constants';
import { useFontScale } from '@/platform/display';

/**
 * The font scale for icons and fixed sizes. A component keeps its initial value, so that an open screen doesn't jump;
 * only the upper limit applies immediately.
 */
export function useFontSizeMultiplier() {
  const fontScale = useFontScale();
  const [multiplier, setMultiplier] = useState(fontScale);
  if (fontScale >= MAX_FONTSIZE_MULTIPLIER && multiplier !== MAX_FONTSIZE_MULTIPLIER) {
    setMultiplier(MAX_FONTSIZE_MULTIPLIER);
  }
  return multiplier;
}

/**
 * True when the font scale is so large that a row needs another layout. It updates immediately, like the text itself,
 * because home stays mounted while the app runs.
 */
export const useIsTextLarge = () => useFontScale() > 1.3;
