import { useWindowDimensions } from 'react-native';

import { LANDSCAPE_WIDTH } from '@/config';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { spacing } from '@/theme';

/** With enlarged text the tiles follow the font size, as far as they fit; otherwise they take a share of the width. */
export function createCarouselItemStyles(multiplier: number, width: number) {
  const marginRight = spacing['ks-spacing-xsmall'];
  const isEnlarged = multiplier > 1;
  // Leaves the edge of the next tile in view.
  const widest = width - 3 * spacing['ks-spacing-small'];
  return {
    carouselItem: {
      marginRight,
      minWidth: isEnlarged ? Math.min(130 * multiplier, widest) : width / 2,
      maxWidth: widest,
    },
    carouselItemWide: { marginRight, width: isEnlarged ? Math.min(300 * multiplier, widest) : width / 1.5 },
  };
}

export function useCarouselItemStyles() {
  const { width } = useWindowDimensions();
  return createCarouselItemStyles(useFontSizeMultiplier(), useIsLandscape() ? LANDSCAPE_WIDTH : width);
}
