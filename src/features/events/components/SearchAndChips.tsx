/*
 * Shows the search field and, as chips, the chosen moment and the other choices. The caller owns
 * the filter: typing, deleting the moment and clearing all pass a complete new filter to
 * `onChange`.
 */
import { KsUiFilterList, SearchBar } from '@/components';
import { useTranslation } from '@/i18n';
import { formatLongDate } from '@/shared/dates';
import { colorsRaw } from '@/theme';

import { emptyFilter, type EventsFilterState } from '../filter';
import { useChoiceGroups } from '../useChoiceGroups';

type Props = {
  filter: EventsFilterState;
  onChange: (filter: EventsFilterState) => void;
  /** The list below it is grey. */
  isListEmpty: boolean;
  testID?: string;
};

/** The search field and the active filters, pinned above the list. */
export function SearchAndChips({ filter, onChange, isListEmpty, testID }: Props) {
  const { t } = useTranslation('events');
  const groups = useChoiceGroups(filter, onChange);
  const { key, start, end } = filter.selectedMoment;
  // Built for each key but used below only when the key isn't "all". A period puts its own two
  // dates in the label, while the other keys have a fixed text.
  const momentChip = {
    label:
      key === 'period'
        ? t('filter.moments.options.period_pill', { start: formatLongDate(start), end: formatLongDate(end) })
        : t(`filter.moments.options.${key}`),
    // Puts back the key "all" and leaves the search text and the other choices alone.
    onDelete: () => onChange({ ...filter, selectedMoment: emptyFilter.selectedMoment }),
  };
  // Their number also sets the colour of the search bar, which is white only without chips and
  // above a list that isn't empty.
  const chips = [
    ...(key === 'all' ? [] : [momentChip]),
    ...Object.values(groups).flatMap((group) => group.chips),
  ];

  return (
    <>
      <SearchBar
        placeholder={t('filter.search.placeholder.title')}
        aria-label={t('filter.search.placeholder.title')}
        value={filter.query}
        onChangeText={(query) => onChange({ ...filter, query })}
        backgroundColor={colorsRaw[chips.length > 0 || isListEmpty ? 'ks-athens-gray-blue' : 'ks-white']}
        testID={testID}
      />
      <KsUiFilterList items={chips} onClear={() => onChange(emptyFilter)} testID={testID} />
    </>
  );
}
