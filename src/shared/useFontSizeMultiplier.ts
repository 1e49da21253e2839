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

/**
 * True when a row that holds a few things side by side needs another layout. Like the text itself, it follows a
 * change of the setting at once: home stays mounted for as long as the app runs.
 */
export const useIsTextLarge = () => useFontScale() > 1.3;
