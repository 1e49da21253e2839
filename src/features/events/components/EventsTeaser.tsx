/*
 * Shows one event as a row or, in the two other sizes, as a card. The texts, image, marks and
 * press handler are gathered once and spread into whichever component the size picks, so both
 * forms show the same data. The marks depend on the event's labels and age range.
 */
import { StyleSheet, View } from 'react-native';

import { KsUiNewsTeaser, KsUiTeaser } from '@/components';
import { useTranslation } from '@/i18n';
import { UitPasSmall, UitX, Vlieg } from '@/illustrations';
import { useAppNavigation } from '@/routes/navigation';
import type { EventItem } from '@/shared/records/events';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

import { eventTypeAgeGroup, hiddenLabelUitPas, stringAgeRangeToObject } from '../audience';
import { teaserSubtitle } from '../schedule';
import { eventImage } from './eventImage';

type Props = {
  event: EventItem;
  /** A row, or a card in one of two sizes. */
  size?: 'default' | 'large' | 'medium';
  /**
   * Goes along to the detail screen; the title of the events section takes its place when it is
   * absent.
   */
  backLabel?: string;
  /** For cards only. */
  modNoDivider?: boolean;
  modStacked?: boolean;
};

/** One event in a list; a press opens its detail. */
export function EventsTeaser({ event, size = 'default', backLabel, ...card }: Props) {
  const { t } = useTranslation('events');
  const navigation = useAppNavigation();
  // An event without a Dutch name keeps its teaser, with an empty title.
  const title = event.name.nl ?? '';
  const subtitle = teaserSubtitle(event);
  const hasUitPas = hiddenLabelUitPas(event.hiddenLabels);
  // Without an age range the bounds are 0 and 100, which gives "none" and so no mark; "6-12" gives
  // "vlieg".
  const ageGroup = eventTypeAgeGroup(stringAgeRangeToObject(event.typicalAgeRange));

  const teaser = {
    title,
    subtitle,
    accessibilityLabel: `${title} - ${subtitle}`,
    image: eventImage(event.image),
    // The whole event travels as a route parameter, and the detail screen validates it before
    // showing it.
    onPress: () => navigation.navigate('events-detail', { event, backLabel: backLabel ?? t('header.title') }),
    subSection: (hasUitPas || ageGroup !== 'none') && (
      <View style={styles.marks}>
        {hasUitPas && <UitPasSmall style={styles.uitPas} />}
        {ageGroup === 'uitx' && <UitX />}
        {ageGroup === 'vlieg' && <Vlieg />}
      </View>
    ),
  };
  // The props in `card` have no meaning for a row, so they are dropped here.
  if (size === 'default') return <KsUiTeaser {...teaser} {...tID('events-teaser')} />;
  return (
    <KsUiNewsTeaser {...teaser} {...card} modSizeM={size === 'medium'} {...tID(`events-teaser-${size}`)} />
  );
}

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', alignItems: 'center', gap: spacing['ks-spacing-xsmall'] },
  // The logo has a margin of its own, which would indent it.
  uitPas: { marginLeft: -3 },
});
