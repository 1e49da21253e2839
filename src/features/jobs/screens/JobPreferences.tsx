/*
 * Builds a screen from the saved preferences: they become the filters of a query, and its pages
 * feed the vacancy list. The editor can be opened from the header and from the empty state. It is
 * mounted beside the list, so it doesn't depend on what the list shows.
 */
import { HeaderRight, KsUiHeader, RoundButton, RoundButtonRow } from '@/components';
import { useTranslation } from '@/i18n';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { usePreferences } from '@/store';

import { JobsPreferencesModal } from '../components/JobsPreferencesModal';
import { JobraTeaser } from '../components/listTeasers';
import { NoSearchResults } from '../components/NoSearchResults';
import { VacancyList } from '../components/VacancyList';
import { useInfiniteJobsQuery, useJobQuery } from '../queries';

/** All vacancies that match the stored preferences. */
export function JobPreferences() {
  const { t } = useTranslation('jobVacancies');
  const [isEditorOpen, editor] = useBoolean();
  // The filter state has no sort or search here, so neither is sent; `useJobQuery` adds the postal
  // code of the user's address. Changed preferences give another query, and with it another list.
  const list = useInfiniteJobsQuery(useJobQuery({ filters: usePreferences().jobPreferences }));

  return (
    <>
      <HeaderRight>
        <RoundButtonRow>
          <RoundButton
            icon="edit"
            accessibilityLabel={t('personalPreferences.carousel.edit.value')}
            onPress={editor.on}
          />
        </RoundButtonRow>
      </HeaderRight>
      <VacancyList
        list={list}
        headerTitle={t('personalPreferences.title.value')}
        headerComponent={
          <KsUiHeader
            modBackButton
            modColorConfig
            titleVariant="h1"
            title={t('personalPreferences.title.value')}
            titleAccessibilityLabel={t('personalPreferences.title.a11yLabel')}
          />
        }
        teaser={<JobraTeaser />}
        teaserAfter={2}
        empty={<NoSearchResults preferences onPressClear={editor.on} />}
      />
      <JobsPreferencesModal visible={isEditorOpen} onPressClose={editor.off} />
    </>
  );
}
