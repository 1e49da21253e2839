/*
 * Draws one vacancy as a single pressable link that opens the vacancy's page in the in-app
 * browser. It serves as a list row or, with `modAlt`, as a bordered card whose size follows the
 * screen width and the text size. The details under the title come from one list that also feeds
 * the spoken label, so what is seen and what is read out stay the same.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { type IconName, KsUiAnnotation, KsUiImage, KsUiInfoTile, Pressable } from '@/components';
import { LANDSCAPE_WIDTH } from '@/config';
import { useTranslation } from '@/i18n';
import { formatLongDate } from '@/shared/dates';
import { useFontSizeMultiplier, useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { openInAppBrowser } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { colors, rem, spacing } from '@/theme';

import type { JobVacancy } from '../api';

/**
 * The least height of a card at normal text size; `useCardSize` scales it with the font
 * multiplier.
 */
export const CARD_HEIGHT = rem(16.2);

type Props = {
  item: JobVacancy;
  /** A card for a carousel, in place of a list row. */
  modAlt?: boolean;
  testID?: string;
};

export function VacancyItem({ item, modAlt, testID }: Props) {
  const { t } = useTranslation('jobVacancies');
  const cardSize = useCardSize();
  // Beside the logo, large text would break in the middle of words.
  const isTextLarge = useIsTextLarge();
  const date = formatLongDate(item.publicationDate);
  // Each icon may occur just once here, as it is also the React key of its detail. Without a date
  // the clock entry gets a falsy text, so its label doesn't end up standing alone.
  const allDetails: { icon: IconName; text?: string }[] = [
    { icon: 'suitcase', text: item.employer },
    { icon: 'graduation-hat', text: item.studyRequirement },
    { icon: 'location-map', text: item.location },
    { icon: 'clock', text: date && `${t('overview.card.publicationDate.value').trimEnd()} ${date}` },
  ];
  // Drops details without text, so the spoken label has no empty parts between its commas.
  const details = allDetails.filter(({ text }) => text);

  return (
    <Pressable
      role="link"
      aria-label={[item.functionTitle, ...details.map(({ text }) => text)].join(', ')}
      onPress={() => void openInAppBrowser(item.url)}
      style={[styles.row, modAlt && [styles.card, cardSize]]}
      {...tID('job-item.pressable', { testID })}
    >
      <View aria-hidden style={styles.texts}>
        <KsUiInfoTile
          modNaked
          title={item.functionTitle}
          titleSize="medium"
          style={styles.tile}
          subSection={
            <View style={styles.details}>
              {details.map(({ icon, text }) => (
                <KsUiAnnotation key={icon} icon={icon}>
                  {text}
                </KsUiAnnotation>
              ))}
            </View>
          }
        />
      </View>
      {!!item.logo && !isTextLarge && (
        <KsUiImage source={item.logo} contentFit="contain" style={styles.logo} />
      )}
    </Pressable>
  );
}

function useCardSize() {
  const { width } = useWindowDimensions();
  const multiplier = useFontSizeMultiplier();
  const column = Math.min(width, LANDSCAPE_WIDTH);
  // However large the text, a card fits the screen and leaves the edge of the next in view.
  const widest = column - 3 * spacing['ks-spacing-small'];
  // Up to normal text size, a column of 390 gives a card 300 wide. Larger text widens it from
  // `rem(30)` up to `widest`. The height is a minimum, so longer content can still stretch the
  // card.
  return {
    width: multiplier > 1 ? Math.min(rem(30) * multiplier, widest) : column / 1.3,
    minHeight: CARD_HEIGHT * multiplier,
  };
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing['ks-spacing-xsmall'],
    padding: spacing['ks-spacing-small'],
  },
  card: {
    marginRight: spacing['ks-spacing-small'],
    padding: spacing['ks-spacing-xsmall'],
    borderWidth: 1,
    borderColor: colors['ks-border-color'],
    backgroundColor: colors['ks-alt-bg'],
  },
  texts: { flex: 1 },
  tile: { padding: 0 },
  details: { marginTop: spacing['ks-spacing-xxsmall'] },
  logo: { width: rem(6), height: rem(6) },
});
