import { useWindowDimensions } from 'react-native';

import { useFontSizeMultiplier } from '@/components';
import { LANDSCAPE_WIDTH } from '@/config';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { spacing } from '@/theme';

/** With enlarged text the tiles follow the font size; otherwise they take a share of the width. */
export function createCarouselItemStyles(multiplier: number, width: number) {
  const marginRight = spacing['ks-spacing-xsmall'];
  const isEnlarged = multiplier > 1;
  return {
    carouselItem: { marginRight, minWidth: isEnlarged ? 130 * multiplier : width / 2 },
    carouselItemWide: { marginRight, width: isEnlarged ? 300 * multiplier : width / 1.5 },
  };
}

export function useCarouselItemStyles() {
  const { width } = useWindowDimensions();
  return createCarouselItemStyles(useFontSizeMultiplier(), useIsLandscape() ? LANDSCAPE_WIDTH : width);
}
