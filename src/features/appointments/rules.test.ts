import { validate } from '@/components';
import type { PersonalInfo } from '@/store';

import { isTimeUnavailable, toBooking } from './booking';
import { personalRules } from './personalRules';
import { decodeRequisites, personLimit } from './products';
import { withOneAddressForm } from './requiredFields';
import { groupDatePerHour, locationWithDate, time } from './times';

test.each([
  ['3', 3],
  ['0', 10],
  ['', undefined],
  [undefined, undefined],
])('the limit %p allows %p persons', (productMaxCountForEvent, limit) => {
  expect(personLimit({ productId: '1', productMaxCountForEvent })).toBe(limit);
});

test('requisites are read as UTF-8, and left out when they are not Base64', () => {
  expect(decodeRequisites([Buffer.from('Eén € 24').toString('base64'), 'Yg=='])).toBe('Eén € 24');
  expect(decodeRequisites(['<p>'])).toBeUndefined();
});

test('the one-line address stays unless a street name is required', () => {
  expect(withOneAddressForm(['address', 'streetName', 'city'])).toEqual(['streetName', 'city']);
  expect(withOneAddressForm(['address', 'city'])).toEqual(['address', 'city']);
});

test.each<[string[], PersonalInfo, string[]]>([
  [['remarks', 'unknown'], {}, []],
  [[], { lastName: '' }, ['Achternaam is verplicht']],
  [['email', 'sex'], { email: ' ' }, ['E-mailadres is verplicht', 'Geslacht is verplicht']],
  [[], { phoneNumber: 'abc' }, ['Telefoonnummer is ongeldig']],
  [[], { postalCode: '12', ssn: '12' }, []],
  [['postalCode'], { postalCode: '12' }, ['Postcode is geen geldig formaat']],
  [['address', 'city'], { address: 'a'.repeat(65), city: 'a'.repeat(80) }, ['Adres is te lang']],
  [['ssn'], { ssn: '85073003328' }, ['Ongeldig Rijksregisternummer. Gebruik het formaat xx.xx.xx-xxx.xx.']],
  [['ssn'], { ssn: '85.07.30-033.29' }, ['Rijksregisternummer is ongeldig']],
  [['ssn'], { ssn: '09.00.00-002.22' }, []],
])('with %j required, %j gives %j', (listed, values, messages) => {
  expect(Object.values(validate({ lastName: 'Peeters', ...values }, personalRules(listed)))).toEqual(
    messages,
  );
});

test('a booking sends emptied fields, but not unfilled or invalid ones', () => {
  const personalInfo = { remarks: '', postalCode: '12', lastName: 'Peeters' };
  expect(JSON.stringify(toBooking({ products: [{ productId: '7' }], personalInfo }))).toBe(
    '{"productIds":["7"],"locationId":"","lastName":"Peeters","remarks":""}',
  );
});

test.each([
  [{ data: { message: 'ERROR_START_TIME_IS_IN_PAST' } }, true],
  [{ data: { message: 'ERROR_PLANNER_OBJECT_OVERLAPS' } }, true],
  [{ data: { message: 'ERROR_REQUIRED_FIELDS_MISSING' } }, false],
  [{ data: null }, false],
  [{ status: 'FETCH_ERROR' }, false],
])('%j is about the time: %p', (error, expected) => {
  expect(isTimeUnavailable(error)).toBe(expected);
});

test('slots are grouped by local hour, in the order received', () => {
  const at = (hour: number, minute: number) => new Date(2026, 2, 10, hour, minute).toISOString();
  const hours = groupDatePerHour([at(9, 30), at(23, 30), '2026-13-45', at(9, 0)]);
  expect(hours.flat()).toHaveLength(3);
  expect(hours[9]!.map((slot) => slot.slice(0, 19))).toEqual(['2026-03-10T09:30:00', '2026-03-10T09:00:00']);
  expect(hours[23]).toHaveLength(1);
  expect([time(9, 5), time(24, 0)]).toEqual(['09:05', '00:00']);
});

test('opening hours become dates, and an empty one stays empty', () => {
  const locationOpeningHours = [{ fromTime1: '2026-03-10T09:00:00Z', fromTime2: '' }];
  expect(locationWithDate({ locationID: 1, locationOpeningHours })?.locationOpeningHours).toEqual([
    { fromTime1: new Date('2026-03-10T09:00:00Z'), fromTime2: '' },
  ]);
});
