/*
 * Lays out one first-use slide: a picture on top, a white panel that slightly overlaps it, and
 * buttons below the scrolling text. The window and text size decide whether there is a picture at
 * all, and that outcome also sets the panel's padding. The panel has to leave room for a skip link
 * and dots that are not drawn here, so changes to their size or place must be matched in this
 * layout.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KsUiContainer, KsUiIcon, KsUiImage, KsUiTitle } from '@/components';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier, useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, spacing, textStyles } from '@/theme';

import type { FirstUseSlide } from '../slides';

/**
 * Width divided by height, so the window width divided by this gives the height of the uncropped
 * picture.
 */
const PICTURE_RATIO = 0.9765625;
/** How far the text panel overlaps the picture. */
const OVERLAP = 10;
/**
 * With less height than this left for the panel, the picture is dropped; exactly this much still
 * keeps it.
 */
const MIN_PANEL_HEIGHT = 300;
/** The dots are over the picture, or without one below the buttons. */
export const DOTS_HEIGHT = 44;

/** The height of a slide's picture above the text panel. The picture is hidden when the text needs the space. */
export function usePictureHeight() {
  const { width, height } = useWindowDimensions();
  const isTextLarge = useIsTextLarge();
  // Cropped any further, the picture has no plain band left for the dots and the skip link.
  const lowest = width * 0.8;
  // Aims for half the window less 60, but no less than lowest and no more than the full picture
  // less the overlap. At 400 by 800 the limits are 320 and 399.6, so the result is 340 and the
  // panel keeps 460. At 800 by 400 the lower limit of 640 wins, which leaves no room for the
  // panel, so the hook returns 0.
  const picture = Math.round(Math.min(width / PICTURE_RATIO - OVERLAP, Math.max(lowest, height / 2 - 60)));
  return isTextLarge || height - picture < MIN_PANEL_HEIGHT ? 0 : picture;
}

type Props = { slide: FirstUseSlide; buttons: ReactNode; testID?: string };

export function Slide({ slide: { visual, title, body }, buttons, testID }: Props) {
  const pictureHeight = usePictureHeight();
  const insets = useSafeAreaInsets();
  // Grows with the font size, as the link's text does. The constant margin is declared further
  // down, which works because this runs at render, after the module has loaded.
  const skipLinkHeight = margin + textStyles.paragraph.lineHeight * useFontSizeMultiplier();
  const hasPicture = pictureHeight > 0;
  // With a picture, the panel starts below the top inset and needs no padding there. Without one,
  // it has to clear the inset and the skip link itself, and to keep room for the dots at the
  // bottom: an inset of 34 gives 34 + 44 = 78.
  const safeArea = {
    paddingLeft: insets.left,
    paddingRight: insets.right,
    paddingTop: hasPicture ? 0 : insets.top + skipLinkHeight,
    paddingBottom: hasPicture ? Math.max(insets.bottom, margin) : insets.bottom + DOTS_HEIGHT,
  };
  // The picture is drawn OVERLAP taller than computed and the negative margin pulls the panel up
  // by as much, so the picture shows behind the rounded corners. For a height of 340, it is drawn
  // at 350 and the panel starts at 340.
  return (
    <View style={styles.slide} testID={testID}>
      {hasPicture && (
        <View
          style={{ height: pictureHeight + OVERLAP, marginBottom: -OVERLAP }}
          {...tID('visual', { testID })}
        >
          <KsUiImage source={visual} contentFit="cover" contentPosition={{ top: '65%' }} />
        </View>
      )}
      <View style={[styles.panel, safeArea]}>
        <ScrollView contentContainerStyle={[styles.scrolled, hasPicture && styles.belowPicture]}>
          <KsUiContainer style={styles.texts}>
            <KsUiTitle variant="h2" modNoSpaceBottom accessibilityLabel={title.a11yLabel} testID={testID}>
              {title.content}
            </KsUiTitle>
            {body.map((block, index) =>
              block.type === 'list' ? (
                <Checklist key={index} items={block.value} testID={testID} />
              ) : (
                <Text key={index} style={textStyles.paragraph} {...tID('body', { testID })}>
                  {block.value}
                </Text>
              ),
            )}
          </KsUiContainer>
        </ScrollView>
        <View style={styles.buttons}>
          <KsUiContainer>{buttons}</KsUiContainer>
        </View>
      </View>
    </View>
  );
}

function Checklist({ items, testID }: { items: string[]; testID?: string }) {
  // The check's box is one text line high at the current font size, which keeps the icon centred
  // on the first line when an item wraps.
  const firstLine = { height: textStyles.paragraph.lineHeight * useFontSizeMultiplier() };
  return (
    <View style={styles.list}>
      {items.map((item, index) => (
        <View key={index} style={styles.item}>
          <View aria-hidden style={[styles.check, firstLine]}>
            <KsUiIcon name="check" size={12} color={colors['ks-action-color']} />
          </View>
          <Text style={[textStyles.paragraph, styles.itemText]} {...tID(`list.${index}`, { testID })}>
            {item}
          </Text>
        </View>
      ))}
    </View>
  );
}

const margin = spacing['ks-spacing-small'];

/**
 * The panel takes the height left by the picture, so long text scrolls inside it while the buttons
 * stay in view. In a list item, flex makes the text wrap within the width beside the check.
 */
const styles = StyleSheet.create({
  slide: { flex: 1 },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: OVERLAP,
    borderTopRightRadius: OVERLAP,
    backgroundColor: colorsRaw['ks-white'],
  },
  scrolled: { paddingHorizontal: margin },
  belowPicture: { paddingTop: spacing['ks-spacing-medium'] },
  texts: { gap: margin },
  list: { gap: spacing['ks-spacing-xxsmall'] },
  item: { flexDirection: 'row', gap: spacing['ks-spacing-xsmall'] },
  check: { justifyContent: 'center' },
  itemText: { flex: 1 },
  buttons: { paddingTop: margin, paddingHorizontal: margin },
});
