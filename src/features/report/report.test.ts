import type { ReportCategory } from '@/shared/records/report';

import { externalChannel, onlyChoice } from './categories';
import { contactLines, defaultContactType, emptyContact, lockedFields } from './contact';
import { addressText } from './location';
import { emptyRdxReport, emptyReport, type ReportState } from './state';
import { rdxFields, reportFields, toRdxUpload, toReportUpload } from './uploads';

const node = (id: string, subCategories?: ReportCategory[]) => ({ id, name: id, subCategories });

test.each([
  ['one leaf with an empty list', [node('a', [node('b', [])])], { mainId: 'a', subId: 'b' }],
  ['a leaf without a list', [node('a', [node('b')])], undefined],
  ['a third level', [node('a', [node('b', [node('c')])])], undefined],
  ['two sub categories', [node('a', [node('b', []), node('c', [])])], undefined],
  ['two main categories', [node('a', [node('b', [])]), node('c')], undefined],
])('the only choice of %s', (_, categories, choice) => {
  expect(onlyChoice(categories)).toEqual(choice);
});

test.each([
  ['external', 'https://example.org', 'https://example.org'],
  ['external', '090000112', 'tel:090000112'],
  ['external', undefined, undefined],
  ['mail', 'https://example.org', undefined],
])('a category of type %s with fallback %s opens %s', (type, fallback, url) => {
  expect(externalChannel({ ...node('a'), type, fallback })?.url).toBe(url);
});

test.each([
  [['anonymous', 'userInput', 'authenticated'], 'authenticated'],
  [['anonymous', 'userInput'], 'userInput'],
  [[], 'anonymous'],
  [undefined, 'userInput'],
])('a tenant that accepts %j starts with %s', (contactType, expected) => {
  expect(defaultContactType({ contactType })).toBe(expected);
});

test.each([
  ['still empty', ''],
  ['typed in', 'Peeters'],
])('a last name that the session lacks is not locked when %s', (_, lastName) => {
  const person = { usedFirstName: 'Anna', registration: { id: '88000000104' } };
  const values = { ...emptyContact, firstName: 'Anna', lastName, rrn: '88000000104' };
  expect(lockedFields(values, person)).toEqual(['firstName', 'rrn']);
});

test.each(['88000000104', '88.00.00-001.04'])('the summary writes %s with separators', (rrn) => {
  expect(contactLines({ ...emptyContact, rrn, street: 'Markt', houseNumber: '1' })).toEqual([
    ['rrn', '88.00.00-001.04'],
    ['streetAndHouseNumber', 'Markt 1'],
  ]);
});

describe('uploads', () => {
  const place = { lat: 50.85, lng: 4.35, address: { street: 'Markt', postalCode: '9995', city: 'Korvaal' } };
  const personalDetails = {
    ...emptyReport.personalDetails,
    firstName: 'Anna',
    rrn: '88000000104',
    street: 'Dreef',
  };
  const sent = (prefix: string, report: Partial<ReportState>, usesRrn = true) =>
    reportFields(
      toReportUpload(
        { ...emptyReport, personalDetails, ...report, contactType: report.contactType ?? 'userInput' },
        usesRrn,
      ),
    )
      .filter(([name]) => name.startsWith(prefix))
      .map(([, value]) => value);

  test('an anonymous report has ten empty contact parts', () => {
    expect(sent('contact[', { contactType: 'anonymous' })).toEqual(Array(10).fill(''));
  });

  test('the register number is sent only to a tenant that asks for it', () => {
    expect(sent('contact[rrn]', {}, false)).toEqual(['']);
  });

  test.each([
    ['no place', undefined, []],
    ['a place without a city', { ...place, address: { street: 'Markt' } }, ['50.85', '4.35']],
    ['a place without a house number', place, ['50.85', '4.35', 'Markt', '', '', '9995', 'Korvaal']],
  ])('the location parts of %s', (_, location, values) => {
    expect(sent('location', { location })).toEqual(values);
  });

  test('a road report shows and sends a missing house number as an empty text', () => {
    expect(addressText(place.address)).toBe('Markt , 9995 Korvaal');
    const parts = rdxFields(toRdxUpload({ ...emptyRdxReport, location: place }));
    expect(parts).toContainEqual(['location[address][number]', '']);
  });
});
