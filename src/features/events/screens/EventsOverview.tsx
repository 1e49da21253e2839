/*
 * Combines a searchable list of events with a carousel based on saved preferences. The filter is
 * local state that the search field, the chips and the sheet all edit, and a change to it gives
 * the list a new query. The preferences come from the store and steer the carousel but not the
 * list. The invitation in the list and the button of the carousel open the same preferences modal.
 */
import { useState } from 'react';

import {
  FilterButton,
  HeaderRight,
  KsUiDivider,
  KsUiHeader,
  PreferencesModal,
  TeaserList,
  useKsUiContext,
  useLivePreferences,
} from '@/components';
import { useTranslation } from '@/i18n';
import { UitLarge } from '@/illustrations';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import { usePreferences, useUser } from '@/store';

import { useGetEventTypesQuery, useInfiniteEventsQuery } from '../api';
import { EventsCarousel } from '../components/EventsCarousel';
import { EventsFilter } from '../components/EventsFilter';
import { EventsTeaser } from '../components/EventsTeaser';
import { NoSearchResults } from '../components/NoSearchResults';
import { SearchAndChips } from '../components/SearchAndChips';
import { UiTinKestria } from '../components/UiTinKestria';
import { emptyFilter, filterToQuery } from '../filter';
import { useChoiceGroups } from '../useChoiceGroups';

/**
 * Counted in events: the portal tile stands above the ones at index 30, 60 and so on. Index 0
 * needs its own check below, because 0 % 30 is 0 too.
 */
const PORTAL_TILE_EVERY = 30;
/**
 * Spread as props into the parts of the screen, and also the base for the list's own id.
 */
const id = tID('events-overview');

export function EventsOverview() {
  const { t } = useTranslation('events');
  const logoColor = useKsUiContext().themeAwareColors['ks-accent-text-color'];
  // Needed to turn a moment such as "tomorrow" into dates when the query is built.
  const now = useNow();
  // Used for both the list and the carousel; undefined for a user without an address.
  const postalCode = useUser().address?.postalCode;

  // Lasts as long as this screen is mounted, unlike the preferences.
  const [filter, setFilter] = useState(emptyFilter);
  const [isFilterOpen, filterSheet] = useBoolean();
  // Also feeds the filter sheet, which shows the total as its count and the loading status as
  // counting.
  const list = useInfiniteEventsQuery({ ...filterToQuery(filter, now), postalCode });

  const { eventsPreferences, setEventsPreferences } = usePreferences();
  const { hasPreferences, open, modalProps } = useLivePreferences(eventsPreferences, setEventsPreferences);
  // The same kind of groups as in the filter, but bound to the preferences, so choices made in the
  // modal go to the store's setter and leave the filter alone.
  const groups = useChoiceGroups(eventsPreferences, setEventsPreferences);
  // A new subscription retries a failed request, so opening a sheet refetches missing types.
  useGetEventTypesQuery(undefined, { skip: !isFilterOpen && !modalProps.visible });

  // The sheet gets `setFilter` itself, so a choice changes the query while the sheet is still open
  // and the count can follow. The link on the empty page resets the search text and the moment
  // along with the choices. The modal leaves out groups without items, such as types that haven't
  // been loaded.
  return (
    <>
      <HeaderRight>
        <FilterButton onPress={filterSheet.on} {...id} />
      </HeaderRight>
      <TeaserList
        namespace="events"
        list={list}
        hasPreferences={hasPreferences}
        onPressInvitation={open}
        renderTeaser={(event, size, index) => (
          <>
            {index > 0 && index % PORTAL_TILE_EVERY === 0 && (
              <>
                <UiTinKestria {...id} />
                <KsUiDivider verticalSpacing="small" />
              </>
            )}
            <EventsTeaser event={event} size={size} />
          </>
        )}
        headerTitle={t('header.title')}
        headerComponent={
          <KsUiHeader
            title={t('header.title')}
            titleVariant="h1"
            logo={<UitLarge fill={logoColor} />}
            modColorConfig
            modBackButton
            {...id}
          />
        }
        stickyComponent={
          <SearchAndChips
            filter={filter}
            onChange={setFilter}
            isListEmpty={list.status === 'empty'}
            {...id}
          />
        }
        ListHeaderComponent={
          hasPreferences ? (
            <EventsCarousel
              preferencesState={eventsPreferences}
              postalCode={postalCode}
              onPressPreferences={open}
            />
          ) : null
        }
        empty={<NoSearchResults onPress={() => setFilter(emptyFilter)} {...id} />}
        {...tID('list', id)}
      />
      <EventsFilter
        visible={isFilterOpen}
        onClose={filterSheet.off}
        filter={filter}
        onChange={setFilter}
        count={list.totalItems}
        isCounting={list.status === 'loading'}
        {...id}
      />
      <PreferencesModal
        {...modalProps}
        intro={t('personalPreferences.modal.intro.value')}
        preferences={Object.values(groups).filter(({ items }) => items.length > 0)}
        {...id}
      />
    </>
  );
}
