import { PreferencesModal } from '@/components';
import { useTranslation } from '@/i18n';
import { useDraft } from '@/shared/hooks/useDraft';
import { tID } from '@/shared/testId';
import { usePreferences } from '@/store';

import { filterReducer, type JobFilterAction, type JobFilterState } from '../filterState';
import { FilterContent } from './FilterContent';

export function JobsPreferencesModal({
  visible,
  onPressClose,
}: {
  visible: boolean;
  onPressClose: () => void;
}) {
  const { t } = useTranslation('jobVacancies');
  const { jobPreferences, setJobsPreferences } = usePreferences();
  const [draft, setDraft] = useDraft<JobFilterState>({ filters: jobPreferences }, visible);
  const edit = (action: JobFilterAction) => setDraft((state) => filterReducer(state, action));
  const id = tID('jobs-preferences-modal');

  function save() {
    setJobsPreferences(draft.filters);
    onPressClose();
  }

  return (
    <PreferencesModal
      visible={visible}
      intro={t('personalPreferences.modal.intro.value')}
      onPressClose={onPressClose}
      onPressClear={() => edit({ type: 'clear' })}
      onPressSave={save}
      {...id}
    >
      <FilterContent preferences filter={draft} dispatchFilterAction={edit} {...id} />
    </PreferencesModal>
  );
}
