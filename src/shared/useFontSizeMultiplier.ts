import { useState } from 'react';

import { MAX_FONTSIZE_MULTIPLIER } from '@/config/constants';
import { useFontScale } from '@/platform/display';

/**
 * How many times icons and fixed sizes grow with the phone's text setting. A component keeps the value it
 * started with, so that a screen in use doesn't jump; only the upper limit applies at once.
 */
export function useFontSizeMultiplier() {
  const fontScale = useFontScale();
  const [multiplier, setMultiplier] = useState(fontScale);
  if (fontScale >= MAX_FONTSIZE_MULTIPLIER && multiplier !== MAX_FONTSIZE_MULTIPLIER) {
    setMultiplier(MAX_FONTSIZE_MULTIPLIER);
  }
  return multiplier;
}

/** From here on a row that holds a few things side by side in usual text needs another layout. */
export const useIsTextLarge = () => useFontSizeMultiplier() > 1.3;
