import { endOfISOWeek } from 'date-fns/endOfISOWeek';
import { endOfMonth } from 'date-fns/endOfMonth';
import { startOfISOWeek } from 'date-fns/startOfISOWeek';
import { startOfMonth } from 'date-fns/startOfMonth';
import { subDays } from 'date-fns/subDays';

import { kestria } from '@/config';
import { formatISODate } from '@/shared/dates';
import type { RootState } from '@/store';

import type { NewsQuery } from './api';

export const DATE_OPTIONS = ['week', 'month', 'year', 'previousYear', 'period', 'all'] as const;

/** The tenant id that an option key stands for. */
const TenantMap: Record<string, string> = { government: kestria };

/** `start` and `end` are yyyy-MM-dd texts, and count only for "period". */
export type NewsDateSelection = { key: (typeof DATE_OPTIONS)[number]; start?: string; end?: string };
export type NewsPreferences = RootState['preferences']['newsPreferences'];
export type NewsFilterState = {
  selectedTenants: string[];
  selectedCategories: string[];
  selectedDate: NewsDateSelection;
};

export const emptyFilter: NewsFilterState = {
  selectedTenants: [],
  selectedCategories: [],
  selectedDate: { key: 'all' },
};

const between = (start: Date, end: Date) => ({ start: formatISODate(start), end: formatISODate(end) });
const wholeYear = (year: number) => ({ start: `${year}-01-01`, end: `${year}-12-31` });

/** A newly chosen period starts as the past week. */
export const dateSelectionFor = (key: NewsDateSelection['key'], now: Date): NewsDateSelection =>
  key === 'period' ? { key, ...between(subDays(now, 7), now) } : { key };

export function filterToStartEnd({ key, start, end }: NewsDateSelection, now: Date) {
  switch (key) {
    case 'week':
      return between(startOfISOWeek(now), endOfISOWeek(now));
    case 'month':
      return between(startOfMonth(now), endOfMonth(now));
    case 'year':
      return wholeYear(now.getFullYear());
    case 'previousYear':
      return wholeYear(now.getFullYear() - 1);
    case 'period':
      return { start, end };
    case 'all':
      return undefined;
  }
}

const toTenantIds = (keys: string[]) => keys.flatMap((key) => TenantMap[key] ?? []);

export const newsPreferencesToQuery = (preferences: NewsPreferences): NewsQuery => ({
  tenants: toTenantIds(preferences.selectedTenants),
  categories: preferences.selectedPreferences,
});

export const filterToQuery = (filter: NewsFilterState, now: Date): NewsQuery => ({
  tenants: toTenantIds(filter.selectedTenants),
  categories: filter.selectedCategories,
  ...filterToStartEnd(filter.selectedDate, now),
});
