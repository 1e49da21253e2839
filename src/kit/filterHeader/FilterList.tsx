import { ScrollView, StyleSheet } from 'react-native';

import { useTranslation } from '@/i18n';
import { ksUiTheme } from '@/kit/context';
import { useColumnInset } from '@/kit/layout/Container';
import { SecondLink } from '@/kit/link/second';
import { SecondPill } from '@/kit/pill/second';
import { tID } from '@/shared/testId';

const { colorsRaw, spacing } = ksUiTheme;

export type FilterListItem = {
  label: string;
  /** Without it the filter can't be removed. */
  onDelete?: () => void;
  /** In place of the id that follows from the label. */
  testID?: string;
};

type Props = {
  items: readonly FilterListItem[];
  onClear: () => void;
  hideClearButton?: boolean;
  /** The clear link's texts, for a feature that has its own. */
  clearTexts?: { value: string; a11yLabel: string };
  /** Pass false when a parent already limits the width in landscape. */
  isFullWidth?: boolean;
  testID?: string;
};

/** The active filters, shown above the results. */
export function FilterList({
  items,
  onClear,
  hideClearButton,
  clearTexts,
  isFullWidth = true,
  testID,
}: Props) {
  const { t } = useTranslation();
  const besideColumn = useColumnInset();
  if (items.length === 0) return null;

  const nameOf = ({ label, onDelete }: FilterListItem) =>
    onDelete
      ? `${t('filters.header.activeFilter.a11yLabel')} "${label}" ${t('general.clear.a11yLabel')}`
      : label;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={[styles.content, isFullWidth && { paddingHorizontal: besideColumn }]}
    >
      {items.map((item, index) => (
        <SecondPill
          key={`${item.label} ${index}`}
          title={item.label}
          variant={item.onDelete ? 'closable' : 'default'}
          accessibilityLabel={nameOf(item)}
          onPress={item.onDelete}
          {...(item.testID ? tID(item.testID) : tID(`filter-list.active-filter.${item.label}`, { testID }))}
        />
      ))}
      {!hideClearButton && (
        <SecondLink
          accessibilityRole="button"
          accessibilityLabel={clearTexts?.a11yLabel ?? t('general.clearFilters.a11yLabel')}
          modBold
          modTextDecoration={false}
          onPress={onClear}
          {...tID('filter-list.active-filters.clear', { testID })}
        >
          {clearTexts?.value ?? t('general.clearFilters.value')}
        </SecondLink>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: {
    flexGrow: 0,
    padding: spacing['ks-spacing-small'],
    backgroundColor: colorsRaw['ks-athens-gray-blue'],
  },
  content: { alignItems: 'center', gap: spacing['ks-spacing-xsmall'] },
});
