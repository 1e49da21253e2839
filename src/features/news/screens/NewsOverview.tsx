/*
 * Lists news under a filter and, outside the Kestria edition, lets the reader set preferred
 * categories and tenants. The filter is local state: the filter sheet, the bar of active filters
 * and the link on the empty page all write it, and the list query is derived from it. The
 * preferences live in the store and are edited in a modal; they feed the carousel above the list,
 * not the list's own query.
 */
import { useState } from 'react';

import {
  EmptyPage,
  FilterButton,
  HeaderRight,
  KsUiHeader,
  PreferencesModal,
  TeaserList,
  useLivePreferences,
} from '@/components';
import { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { NewsLarge } from '@/illustrations';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import { usePreferences } from '@/store';

import { useGetNewsCategoriesQuery, useInfiniteNewsQuery } from '../api';
import { ActiveFilters } from '../components/ActiveFilters';
import { NewsCarousel } from '../components/NewsCarousel';
import { NewsFilter } from '../components/NewsFilter';
import { NewsTeaser } from '../components/NewsTeaser';
import { emptyFilter, filterToQuery } from '../filter';
import { useCategoryOptions } from '../useCategoryOptions';

const id = tID('news-overview');

export function NewsOverview() {
  const { t } = useTranslation('news');
  const isLandscape = useIsLandscape();
  const now = useNow();

  // Lasts only as long as this screen stays mounted, unlike the preferences, which come from the
  // store.
  const [filter, setFilter] = useState(emptyFilter);
  const [isFilterOpen, filterSheet] = useBoolean();
  // The arguments are worked out on each render from the filter and the current time, so a changed
  // filter reaches the query without an effect to reload the list.
  const list = useInfiniteNewsQuery(filterToQuery(filter, now));
  const emptyTitle = t('emptyStates.noSearchResults.header.title');
  // The argument is false unless the list is empty, so the text is handed over only in that state.
  // It is the same text as the title of the empty page.
  useAnnounce(list.status === 'empty' && emptyTitle);

  // Governs the invitation, the carousel and the modal together. The hooks below run even when
  // this is false, because React needs the same hooks in the same order on every render.
  const offersPreferences = !isKestria();
  const { newsPreferences, setNewsPreferences } = usePreferences();
  const { hasPreferences, open, modalProps } = useLivePreferences(newsPreferences, setNewsPreferences);
  // The options hook works with selectedCategories where the store has selectedPreferences, so the
  // name is translated on the way in and back again in the callback.
  const preferenceOptions = useCategoryOptions(
    {
      selectedCategories: newsPreferences.selectedPreferences,
      selectedTenants: newsPreferences.selectedTenants,
    },
    ({ selectedCategories, selectedTenants }) =>
      setNewsPreferences({ selectedPreferences: selectedCategories, selectedTenants }),
  );
  // A new subscription retries a failed request, so opening a sheet refetches missing categories.
  useGetNewsCategoriesQuery(undefined, { skip: !isFilterOpen && !modalProps.visible });

  // A teaser's key is its link; an item without one falls back on its index. In landscape the
  // header component is left out and only the header title is passed.
  return (
    <>
      <HeaderRight>
        <FilterButton onPress={filterSheet.on} {...id} />
      </HeaderRight>
      <TeaserList
        namespace="news"
        list={list}
        hasPreferences={hasPreferences}
        onPressInvitation={offersPreferences ? open : undefined}
        renderTeaser={(item, size, index) => (
          <NewsTeaser item={item} size={size} {...tID(String(index), id)} />
        )}
        keyExtractor={(item, index) => item.link || String(index)}
        headerTitle={t('header.title')}
        headerComponent={
          !isLandscape && (
            <KsUiHeader
              title={t('header.title')}
              titleVariant="h1"
              modColorConfig
              modBackButton
              {...tID('list', id)}
            />
          )
        }
        stickyComponent={<ActiveFilters filter={filter} onChange={setFilter} {...id} />}
        ListHeaderComponent={
          offersPreferences && hasPreferences ? (
            <NewsCarousel preferencesState={newsPreferences} onPressPreferences={open} />
          ) : null
        }
        empty={
          <EmptyPage
            illustration={<NewsLarge />}
            title={emptyTitle}
            body={t('emptyStates.noSearchResults.body.title')}
            link={{
              label: t('emptyStates.noSearchResults.link.title'),
              // Goes back to the value the screen started with, so the whole filter is cleared at
              // once.
              onPress: () => setFilter(emptyFilter),
            }}
            {...id}
          />
        }
        {...tID('list', id)}
      />
      <NewsFilter
        visible={isFilterOpen}
        onClose={filterSheet.off}
        filter={filter}
        onChange={setFilter}
        {...id}
      />
      {offersPreferences && (
        <PreferencesModal
          {...modalProps}
          intro={t('personalPreferences.modal.intro.value')}
          preferences={[{ title: t('filter.categories.title'), items: preferenceOptions }]}
          {...id}
        />
      )}
    </>
  );
}
