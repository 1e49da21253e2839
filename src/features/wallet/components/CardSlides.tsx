import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { KsUiContainer, Pressable, SnapCarousel } from '@/components';
import { LANDSCAPE_WIDTH } from '@/config';
import { tID } from '@/shared/testId';
import { colors, rem, spacing } from '@/theme';

type Slide = { label: string; content: ReactNode };

type Props = {
  slides: Slide[];
  index: number;
  onIndexChange: (index: number) => void;
  onPress?: (index: number) => void;
  /** The share of the page's width that a slide takes when there are several. */
  slideWidth: number;
  /** The cards overlap a band that continues the page's header. */
  hasBand?: boolean;
};

const testID = 'wallet-digital-wallet-card-detail';

/** One card, or several to swipe through. */
export function CardSlides({ slides, index, onIndexChange, onPress, slideWidth, hasBand = true }: Props) {
  const width = Math.min(useWindowDimensions().width, LANDSCAPE_WIDTH);
  const isSingle = slides.length === 1;
  const pages = slides.map(({ label, content }, position) => {
    const card = <View aria-hidden>{content}</View>;
    const props = {
      'aria-label': label,
      style: isSingle ? styles.single : styles.slide,
      ...tID(isSingle ? 'carousel-item' : `carousel-item-${position}`, { testID }),
    };
    if (!content) return <View key={position} />;
    return onPress ? (
      <Pressable key={position} role="button" onPress={() => onPress(position)} {...props}>
        {card}
      </Pressable>
    ) : (
      <View key={position} accessible role="img" {...props}>
        {card}
      </View>
    );
  });
  if (pages.length === 0) return null;

  return (
    <View>
      {hasBand && <View style={styles.band} />}
      <KsUiContainer>
        {isSingle ? (
          pages
        ) : (
          <SnapCarousel
            index={index}
            onIndexChange={onIndexChange}
            pageWidth={width * slideWidth}
            {...tID('carousel', { testID })}
          >
            {pages}
          </SnapCarousel>
        )}
      </KsUiContainer>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: rem(4.8),
    backgroundColor: colors['ks-accent-color'],
  },
  single: { paddingHorizontal: spacing['ks-spacing-small'], paddingBottom: spacing['ks-spacing-small'] },
  slide: {
    paddingTop: rem(0.8),
    paddingHorizontal: rem(0.75),
    paddingBottom: spacing['ks-spacing-xsmall'],
  },
});
