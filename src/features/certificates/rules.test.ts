import { parseISO } from 'date-fns/parseISO';

import config from '@/config';

import type { Admission, Certificate } from './api';
import {
  type AdmissionsFilterState,
  type AttestsFilterState,
  filterAdmissions,
  filterAttests,
} from './filters';
import { sectionPipe, themePipe } from './grouping';
import { admissionValidity } from './validity';

// Times without a zone are the phone's, so these tests hold in any time zone.
const now = parseISO('2026-03-14T15:00');

test.each([
  ['valid', undefined],
  ['valid', { renewalDate: '2026-03-15', endDate: '2026-04-01' }],
  ['soonExpired', { renewalDate: '2026-03-14', endDate: '2026-04-01' }],
  ['soonExpired', { renewalDate: '2026-03-01', endDate: '2026-03-14' }],
  ['expired', { renewalDate: '2026-03-01', endDate: '2026-03-14T15:00' }],
  ['expired', { renewalDate: '2026-05-01', endDate: '2026-03-13' }],
  ['valid', { endDate: '2026-03-14' }],
  ['expired', { renewalDate: 'soon', endDate: '2026-03-13' }],
  ['valid', { renewalDate: '2026-03-01' }],
])('an admission is %s with %j', (expected, status) => {
  expect(admissionValidity(status, now)).toBe(expected);
});

const admissions: Admission[] = [
  { id: 1, title: 'Parkeervergunning', lumexThemeCode: 'T03', status: { renewalDate: '2026-03-01' } },
  { id: 2, title: 'Visverlof', lumexThemeCode: 'T06', status: { renewalDate: '2026-12-31T23:59' } },
  { id: 3, title: 'Bouwvergunning', status: { renewalDate: '2027-01-01' } },
  { id: 4, title: 'Erkenning', lumexThemeCode: 'T03' },
];

test.each<[Partial<AdmissionsFilterState>, number[]]>([
  [{ query: '  ' }, [1, 2, 3, 4]],
  [{ query: ' VERGUNNING ' }, [1, 3]],
  [{ selectedTheme: 'T03' }, [1, 4]],
  [{ selectedExpirationPeriod: 'this-month' }, [1]],
  [{ selectedExpirationPeriod: 'this-year' }, [1, 2]],
  [{ selectedExpirationPeriod: 'next-year' }, [3]],
])('the admissions filter %j keeps %j', (filter, ids) => {
  const kept = filterAdmissions(
    admissions,
    { selectedTheme: '', selectedExpirationPeriod: 'all', ...filter },
    now,
  );
  expect(kept.map(({ id }) => id)).toEqual(ids);
});

const attests: Certificate[] = [
  { id: 1, name: 'Gezin', parentName: 'B', lumexTheme: { code: 'x7' }, webviewDetailUrl: '' },
  { id: 2, name: 'Woonst', parentName: 'A', lumexTheme: { code: '100' } },
  {
    id: 3,
    name: 'Leven',
    parentName: 'B',
    lumexTheme: { code: '20' },
    webviewDetailUrl: 'https://example.org/3',
  },
  { id: 4, name: 'Leurkaart' },
];

test.each<[Partial<AttestsFilterState>, number[]]>([
  [{ selectedThemes: ['20', '100'] }, [2, 3]],
  [{ selectedTypes: ['B'], query: ' GEZIN ' }, [1]],
  [{ selectedTypes: ['Overige attesten'] }, [4]],
])('the attests filter %j keeps %j', (filter, ids) => {
  const kept = filterAttests(attests, { selectedThemes: [], selectedTypes: [], ...filter });
  expect(kept.map(({ id }) => id)).toEqual(ids);
});

test('groups keep the order of the list, after those with a number as key', () => {
  expect(themePipe(attests).map(({ key }) => key)).toEqual(['20', '100', 'x7', '']);
  const sections = sectionPipe(attests);
  expect(sections.map(({ title }) => title)).toEqual(['B (2)', 'A (1)', 'Overige attesten (1)']);
  expect(sections[0]?.data.map(({ url }) => url)).toEqual([
    `${config.WEB_URL}/app/attesten-en-toelatingen/1`,
    'https://example.org/3',
  ]);
});
