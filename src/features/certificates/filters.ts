import { addYears } from 'date-fns/addYears';
import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfYear } from 'date-fns/endOfYear';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfYear } from 'date-fns/startOfYear';

import type { Admission, Certificate } from './api';
import { themeOf, typeOf } from './grouping';
import { readDate } from './validity';

/** The text key of each period, in the order of the filter. */
export const periodTexts = {
  all: 'admissions:filter.expired.all',
  'next-year': 'admissions:filter.expired.nextYear',
  'this-year': 'admissions:filter.expired.thisYear',
  'this-month': 'admissions:filter.expired.thisMonth',
} as const;

export type ExpirationPeriod = keyof typeof periodTexts;

export type AdmissionsFilterState = {
  selectedTheme: string;
  selectedExpirationPeriod: ExpirationPeriod;
  query?: string;
};

export type AttestsFilterState = { selectedThemes: string[]; selectedTypes: string[]; query?: string };

const matches = (text: string, query = '') => text.toLowerCase().includes(query.trim().toLowerCase());

/** Whole calendar months and years, in the phone's time zone. */
function filterToInterval(period: Exclude<ExpirationPeriod, 'all'>, now: Date) {
  if (period === 'this-month') return { start: startOfMonth(now), end: endOfMonth(now) };
  const year = period === 'next-year' ? addYears(now, 1) : now;
  return { start: startOfYear(year), end: endOfYear(year) };
}

function isRenewedIn(period: ExpirationPeriod, { status }: Admission, now: Date) {
  if (period === 'all') return true;
  const { start, end } = filterToInterval(period, now);
  const renewal = readDate(status?.renewalDate);
  return !!renewal && start <= renewal && renewal <= end;
}

export const filterAdmissions = (
  admissions: readonly Admission[],
  filter: AdmissionsFilterState,
  now: Date,
) =>
  admissions.filter(
    (admission) =>
      (!filter.selectedTheme || themeOf(admission) === filter.selectedTheme) &&
      isRenewedIn(filter.selectedExpirationPeriod, admission, now) &&
      matches(admission.title, filter.query),
  );

const allows = (selected: string[], value: string) => selected.length === 0 || selected.includes(value);

export const filterAttests = (certificates: readonly Certificate[], filter: AttestsFilterState) =>
  certificates.filter(
    (certificate) =>
      allows(filter.selectedTypes, typeOf(certificate)) &&
      allows(filter.selectedThemes, themeOf(certificate)) &&
      matches(certificate.name, filter.query),
  );
