/*
 * Draws a pressable card with a wide picture, the shared teaser texts and, unless switched off,
 * the shared divider. The card takes out the props for its own layout and passes the rest to
 * teaserLabel and TeaserTexts, so the spoken label and the visible title come from the same
 * values.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/kit/base/Pressable';
import { KsUiImage } from '@/kit/second';
import { tID } from '@/shared/testId';
import { colorsRaw, rem, spacing } from '@/theme';

import { TeaserEnd, teaserLabel, type TeaserProps } from './Teaser';
import { TeaserTexts } from './TeaserTexts';

type Props = TeaserProps & {
  /** With a shorter picture and a smaller title. */
  modSizeM?: boolean;
  /** As wide as its parent. */
  modStacked?: boolean;
  /** Replaces a missing picture, so that cards side by side line up. */
  placeholder?: ReactNode;
};

/** An item with a wide picture above its texts. */
export function NewsTeaser({
  image,
  onPress,
  modNoDivider,
  modSizeM,
  modStacked,
  placeholder,
  ...props
}: Props) {
  // The picture reuses this id, while the texts build their own from the "news-teaser" prefix.
  const id = tID('news-teaser', props);
  return (
    <Pressable
      role="button"
      aria-label={teaserLabel(props)}
      onPress={onPress}
      style={modStacked && styles.stacked}
      {...id}
    >
      {!!(image || placeholder) && (
        <View style={[styles.picture, modSizeM && styles.lowPicture, !image && styles.placeholder]}>
          {image ? <KsUiImage source={image} {...id} /> : placeholder}
        </View>
      )}
      <View style={[styles.texts, !modStacked && styles.filling]}>
        <TeaserTexts {...props} titleStyle={!modSizeM && styles.largeTitle} id="news-teaser" />
      </View>
      {!modNoDivider && <TeaserEnd />}
    </Pressable>
  );
}

/**
 * Later entries in a style array win, so lowPicture replaces the height of picture: rem(13.6)
 * instead of rem(19.4). The filling style lets the texts take spare height, which keeps the
 * divider at the bottom of a stretched card.
 */
const styles = StyleSheet.create({
  stacked: { width: '100%' },
  picture: { width: '100%', height: rem(19.4), marginBottom: spacing['ks-spacing-small'] },
  lowPicture: { height: rem(13.6) },
  placeholder: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorsRaw['ks-athens-gray-blue'],
  },
  texts: { marginBottom: spacing['ks-spacing-small'] },
  filling: { flexGrow: 1 },
  largeTitle: { fontSize: rem(2), lineHeight: rem(2.4) },
});
