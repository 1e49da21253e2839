import { FilterSheet } from '@/components';
import { useTranslation } from '@/i18n';
import { useDraft } from '@/shared/hooks/useDraft';

import { useGetJobsCountQuery } from '../api';
import { filterReducer, type JobFilterAction } from '../filterState';
import { useJobQuery } from '../queries';
import { FilterContent, type FilterProps } from './FilterContent';

type Props = FilterProps & { visible: boolean; onPressClose: () => void };

/** Edits a working copy of the filter and counts its results; only the button applies it. */
export function JobVacanciesFilter({ visible, onPressClose, filter, dispatchFilterAction, testID }: Props) {
  const { t } = useTranslation('jobVacancies');
  const [draft, setDraft] = useDraft(filter, visible);
  const edit = (action: JobFilterAction) => setDraft((state) => filterReducer(state, action));
  const { currentData, isFetching } = useGetJobsCountQuery(useJobQuery(draft), { skip: !visible });

  return (
    <FilterSheet
      visible={visible}
      onClose={onPressClose}
      value={draft}
      onRestore={setDraft}
      onClear={() => edit({ type: 'clear' })}
      onApply={() => dispatchFilterAction({ type: 'setState', value: draft })}
      count={currentData?.count}
      isCounting={isFetching}
      applyLabel={currentData && t('overview.filter.button.value', { count: currentData.count })}
      testID={testID}
    >
      <FilterContent filter={draft} dispatchFilterAction={edit} testID={testID} />
    </FilterSheet>
  );
}
