/*
 * Joins a search field, a filter sheet and personal vacancies into one screen around a paged list.
 * Typed text lives in its own state and reaches the filter state after a pause; the filter state
 * in turn determines the query. The chips, the filter sheet and the empty state work on that same
 * filter state, while the stored preferences decide whether the carousel shows and which teaser
 * appears.
 */
import { useEffect, useReducer, useState } from 'react';

import { FilterButton, HeaderRight, KsUiFilterList, KsUiHeader, SearchBar } from '@/components';
import { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { usePreferences } from '@/store';

import { JobsPreferencesModal } from '../components/JobsPreferencesModal';
import { JobVacanciesFilter } from '../components/JobVacanciesFilter';
import { InvitationTeaser, JobraTeaser } from '../components/listTeasers';
import { NoSearchResults } from '../components/NoSearchResults';
import { VacanciesCarousel } from '../components/VacanciesCarousel';
import { VacancyList } from '../components/VacancyList';
import { chosenItems, filterReducer } from '../filterState';
import { useInfiniteJobsQuery, useJobQuery } from '../queries';

/**
 * Milliseconds without typing before the search is applied.
 */
const TYPING_PAUSE = 300;

export function JobVacanciesOverview() {
  const { t } = useTranslation('jobVacancies');
  const { jobPreferences } = usePreferences();
  const [text, setText] = useState('');
  const [filter, dispatch] = useReducer(filterReducer, { filters: {}, sort: 'RELEVANCE' });
  const [isFilterOpen, filterSheet] = useBoolean();
  const [isEditorOpen, editor] = useBoolean();
  const list = useInfiniteJobsQuery(useJobQuery(filter));

  // The initial state has no search. Without the default, the empty field would differ from it and
  // start a timer at once.
  const { search = '' } = filter;
  const applySearch = (value: string) => dispatch({ type: 'setSearch', value });
  // Each keystroke clears the pending timer, so typing "kok" without a pause leads to one search
  // for the whole word. The text field is leading: a search that differs from it is overwritten
  // after the pause.
  useEffect(() => {
    if (text === search) return;
    const timer = setTimeout(() => applySearch(text), TYPING_PAUSE);
    return () => clearTimeout(timer);
  }, [text, search]);

  // Applies the text at once, so the sheet opens with the search as typed instead of an older one.
  function openFilter() {
    applySearch(text);
    filterSheet.on();
  }
  // The field and the applied search are emptied together; with just one of them changed, the
  // effect would apply the field's text after the pause. `clear` is needed as well, since it
  // removes the filters and leaves the search alone.
  function clearAll() {
    setText('');
    applySearch('');
    dispatch({ type: 'clear' });
  }
  const hasPersonalVacancies = !isKestria() && chosenItems(jobPreferences).length > 0;
  const chips = chosenItems(filter.filters).map(({ key, item }) => ({
    label: item.label,
    // Toggling an item that is already chosen removes it.
    onDelete: () => dispatch({ type: 'toggleValue', key, value: item }),
  }));

  return (
    <>
      <HeaderRight>
        <FilterButton
          label={t('nav:topBarNav.filter.title')}
          a11yLabel={t('nav:topBarNav.filter.a11yLabel')}
          onPress={openFilter}
        />
      </HeaderRight>
      <VacancyList
        list={list}
        headerTitle={t('overview.title.value')}
        headerComponent={
          <KsUiHeader
            modBackButton
            modColorConfig
            title={t('overview.title.value')}
            titleAccessibilityLabel={t('overview.title.a11yLabel')}
          />
        }
        stickyComponent={
          <>
            <SearchBar value={text} onChangeText={setText} placeholder={t('overview.filter.search.value')} />
            <KsUiFilterList items={chips} onClear={clearAll} hideClearButton />
          </>
        }
        ListHeaderComponent={
          hasPersonalVacancies ? (
            <VacanciesCarousel
              editLabel={t('personalPreferences.carousel.edit.value')}
              moreLabel={t('personalPreferences.carousel.showAll.value')}
              onPressEdit={editor.on}
            />
          ) : null
        }
        teaser={
          isKestria() || hasPersonalVacancies ? <JobraTeaser /> : <InvitationTeaser onPress={editor.on} />
        }
        teaserAfter={3}
        empty={<NoSearchResults onPressClear={clearAll} />}
      />
      <JobVacanciesFilter
        visible={isFilterOpen}
        onPressClose={filterSheet.off}
        filter={filter}
        dispatchFilterAction={dispatch}
      />
      <JobsPreferencesModal visible={isEditorOpen} onPressClose={editor.off} />
    </>
  );
}
