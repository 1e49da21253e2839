/*
 * Renders collection days as one scrolling column, with slots above and below it that the caller
 * fills. RecyclingList picks between loader, days and empty slot, Day draws a heading with its
 * items, and FractionRow turns one item into a menu row. Rows of waste fractions open the detail
 * screen, while other items are plain text with a badge. NoCollections serves two purposes:
 * callers can pass it as the empty slot, and Day uses it for a day without items.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { KsUiLoader } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiMenuListItem } from '@/kit/core';
import { Text } from '@/platform/text';
import { useAppNavigation } from '@/routes/navigation';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, spacing, textStyles, typography } from '@/theme';

import type { CollectionDay } from '../collectionDays';
import { isWasteFraction } from '../fractions';
import { exceptionIcon, FractionBadge } from './FractionBadge';

type Props = {
  ListHeaderComponent?: ReactNode;
  ListEmptyComponent?: ReactNode;
  ListFooterComponent?: ReactNode;
  /**
   * Timestamps serve as React keys, so two days in one array must not share one.
   */
  data?: CollectionDay[];
  /**
   * Takes precedence over data: while true, the loader replaces both the days and the empty slot.
   * The header and footer stay.
   */
  loading?: boolean;
};

export function RecyclingList({
  ListHeaderComponent,
  ListEmptyComponent,
  ListFooterComponent,
  data = [],
  loading,
}: Props) {
  const { t } = useTranslation();
  const isLandscape = useIsLandscape();
  return (
    <ScrollView contentContainerStyle={isLandscape && styles.landscape}>
      {ListHeaderComponent}
      {loading ? (
        <View style={styles.loader}>
          <KsUiLoader message={t('general.loading')} />
        </View>
      ) : data.length ? (
        data.map((day, index) => <Day key={day.timestamp} day={day} isLast={index === data.length - 1} />)
      ) : (
        ListEmptyComponent
      )}
      {ListFooterComponent}
    </ScrollView>
  );
}

export function NoCollections({ testID }: { testID?: string }) {
  const { t } = useTranslation('recycling');
  return (
    <View style={[styles.row, styles.line]}>
      <Text style={styles.empty} testID={testID}>
        {t('list.empty.value')}
      </Text>
    </View>
  );
}

/**
 * Lines separate rows, and the next heading brings its own border, so the last row of a day goes
 * without one unless the day is the last. With two days of two items, the first day draws a line
 * under item 0 only, the second under both.
 */
function Day({ day, isLast }: { day: CollectionDay; isLast: boolean }) {
  return (
    <View>
      <Text role="heading" aria-level={2} style={styles.heading}>
        {day.date}
      </Text>
      {day.items.map((item, index) => (
        <View key={index} style={[styles.row, (isLast || index < day.items.length - 1) && styles.line]}>
          <FractionRow day={day} item={item} {...tID(`recycling-list.${index}`)} />
        </View>
      ))}
      {!day.items.length && <NoCollections />}
    </View>
  );
}

type RowProps = { day: CollectionDay; item: CollectionDay['items'][number]; testID?: string };

function FractionRow({ day: { date, remark }, item, testID }: RowProps) {
  const { t } = useTranslation('recycling');
  const navigation = useAppNavigation();
  // Undefined for an item without a `color` key. That one value then removes the subtitle, the
  // chevron and the press handler together, so a row never looks tappable without being so.
  const waste = isWasteFraction(item) ? item : undefined;
  // Also read aloud: the accessibility label becomes the name, a dash and this text, as the label
  // replaces what the row shows.
  const subtitle = waste?.onRequest ? t('fraction.onRequest') : undefined;
  return (
    <KsUiMenuListItem
      title={item.name}
      subtitle={subtitle}
      accessibilityLabel={subtitle ? `${item.name} - ${subtitle}` : item.name}
      // The exception is only shown by an icon.
      accessibilityLabelSubtitle={item.exceptional ? t('infoTile.exceptional') : ''}
      badgeComponent={<FractionBadge fraction={item} />}
      notificationIconComponent={item.exceptional ? exceptionIcon : undefined}
      modShowChevron={!!waste}
      onPress={
        waste &&
        (() =>
          navigation.navigate('recycling-detail', {
            backLabel: t('header.title.value'),
            item: { date, remark, ...waste },
          }))
      }
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({
  landscape: { paddingBottom: 80 },
  loader: { padding: spacing['ks-spacing-medium'] },
  heading: {
    ...textStyles.fontMedium,
    padding: spacing['ks-spacing-small'],
    borderWidth: 1,
    borderColor: colorsRaw['ks-mischka'],
    backgroundColor: colorsRaw['ks-white-lilac'],
    color: colors['ks-text-color'],
    fontSize: typography['ks-xs-font-size'],
    letterSpacing: 1,
    textTransform: 'uppercase',
  },
  row: { marginHorizontal: spacing['ks-spacing-small'] },
  line: { borderBottomWidth: 1, borderColor: colorsRaw['ks-mischka'] },
  empty: {
    ...textStyles.fontRegular,
    paddingVertical: spacing['ks-spacing-small'],
    color: colors['ks-disabled-text-color'],
    fontSize: typography['ks-large-font-size'],
  },
});
