/*
 * Draws a pressable list item and holds what it shares with NewsTeaser: the props, the spoken
 * label and the closing divider. The texts come from TeaserTexts. The font size decides whether
 * the picture stands beside the texts or above them.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/kit/base/Pressable';
import type { ImageProps } from '@/kit/image/Image';
import { KsUiDivider, KsUiImage, KsUiSpacing } from '@/kit/second';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { rem, spacing } from '@/theme';

import { TeaserTexts, type TeaserTextsProps } from './TeaserTexts';

export type TeaserProps = TeaserTextsProps & {
  /** Defaults to the title and the subtitle. */
  accessibilityLabel?: string;
  image?: ImageProps['source'];
  onPress?: () => void;
  /** Without the line below it. */
  modNoDivider?: boolean;
  testID?: string;
};

/**
 * An empty accessibilityLabel also falls back to the texts. Missing texts are dropped before
 * joining, so a title "Markt" without a subtitle gives "Markt", not "Markt, ".
 */
export const teaserLabel = ({ accessibilityLabel, title, subtitle }: TeaserProps) =>
  accessibilityLabel || [title, subtitle].filter(Boolean).join(', ');

/** An item of a list, with a small picture beside its texts. */
export function Teaser({ image, onPress, modNoDivider, ...props }: TeaserProps) {
  const id = tID('teaser', props);
  // With large text, long words don't fit beside the picture.
  const isTextLarge = useIsTextLarge();
  // The texts come before the picture in both layouts. They fill the width that the picture leaves
  // in the row, and lose that flex in the stack, where it would act on the height.
  return (
    <Pressable role="button" aria-label={teaserLabel(props)} onPress={onPress} {...id}>
      <View style={isTextLarge ? styles.stack : styles.row}>
        <View style={[styles.texts, !isTextLarge && styles.filling]}>
          <TeaserTexts {...props} id="teaser" />
        </View>
        {!!image && (
          <View style={styles.picture}>
            <KsUiImage source={image} {...id} />
          </View>
        )}
      </View>
      {!modNoDivider && <TeaserEnd />}
    </Pressable>
  );
}

export const TeaserEnd = () => (
  <>
    <KsUiDivider />
    <KsUiSpacing size="small" />
  </>
);

/**
 * The reversed column puts the picture above the texts, although it is rendered after them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing['ks-spacing-small'] },
  stack: { flexDirection: 'column-reverse' },
  filling: { flex: 1 },
  texts: { marginBottom: spacing['ks-spacing-small'] },
  picture: {
    width: rem(10.7),
    height: rem(8),
    marginBottom: spacing['ks-spacing-small'],
  },
});
