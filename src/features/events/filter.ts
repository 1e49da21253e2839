/*
 * Defines the filter and turns it into a query. `momentFor` makes a moment from a chosen key,
 * `filterToStartEnd` works out its dates, and `filterToQuery` joins those to the choices and the
 * search text. Only a period stores dates; the other moments are worked out from `now` at each
 * call, so "today" moves along with the clock.
 */
import { addDays } from 'date-fns/addDays';
import { startOfISOWeek } from 'date-fns/startOfISOWeek';

import { formatISODate } from '@/shared/dates';
import type { RootState } from '@/store';

import type { EventsQuery } from './api';

export const MOMENTS = ['today', 'tomorrow', 'weekend', 'week', 'period', 'all'] as const;
export const EVENTTYPE_AGEGROUPS = ['vlieg', 'uitx'] as const;
export const BENEFITS = ['pass'] as const;
export const PRICES = ['free'] as const;

/**
 * Counted in characters. A shorter text stays in the filter, but "yog" gives the same query as no
 * text.
 */
const SHORTEST_SEARCH = 4;

/** `start` and `end` are yyyy-MM-dd texts, and count only for "period". */
export type EventMoment = { key: (typeof MOMENTS)[number]; start?: string; end?: string };

/** The four lists that the filter and the preferences have in common. */
export type EventChoices = RootState['preferences']['eventsPreferences'];
export type EventsFilterState = EventChoices & { selectedMoment: EventMoment; query: string };

/**
 * Serves as the first state and as the value for every reset, so it must not be changed in place.
 */
export const emptyFilter: EventsFilterState = {
  selectedTypes: [],
  selectedAudienceTypes: [],
  selectedBenefits: [],
  selectedPrices: [],
  selectedMoment: { key: 'all' },
  query: '',
};

/**
 * Both offsets count from `from` and both days are included: from a Monday, 5 and 6 give Saturday
 * and Sunday.
 */
const days = (from: Date, first: number, last: number) => ({
  start: formatISODate(addDays(from, first)),
  end: formatISODate(addDays(from, last)),
});

/** A newly chosen period starts as the coming week. */
export const momentFor = (key: EventMoment['key'], now: Date): EventMoment =>
  key === 'period' ? { key, ...days(now, 0, 7) } : { key };

export function filterToStartEnd({ key, start, end }: EventMoment, now: Date) {
  switch (key) {
    case 'today':
      return days(now, 0, 0);
    case 'tomorrow':
      return days(now, 1, 1);
    case 'weekend':
      // Counted from Monday, so on a Sunday this is the weekend in progress and not the next one.
      return days(startOfISOWeek(now), 5, 6);
    case 'week':
      return days(startOfISOWeek(now), 0, 6);
    case 'period':
      return { start, end };
    case 'all':
      return undefined;
  }
}

/**
 * Pass and free become flags, which are false and not undefined when they aren't chosen.
 */
export const eventChoicesToQuery = (choices: EventChoices): EventsQuery => ({
  termIds: choices.selectedTypes,
  audience: choices.selectedAudienceTypes,
  uitpas: choices.selectedBenefits.includes('pass'),
  free: choices.selectedPrices.includes('free'),
});

export function filterToQuery(filter: EventsFilterState, now: Date): EventsQuery {
  const dates = filterToStartEnd(filter.selectedMoment, now);
  return {
    ...eventChoicesToQuery(filter),
    dateFrom: dates?.start,
    dateTo: dates?.end,
    query: filter.query.length >= SHORTEST_SEARCH ? filter.query : undefined,
  };
}
