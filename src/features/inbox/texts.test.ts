import { documentLabel, formatAmount, formatIban } from './texts';

afterEach(() => jest.useRealTimers());

test.each([
  [{ read: true }, 'Brief 1 maart 2026'],
  [
    { registeredMail: true, paymentInfo: {}, application: { name: '' }, organisation: { name: 'Korvaal' } },
    'Nieuw bericht: Brief. Aangetekend. van Korvaal 1 maart 2026',
  ],
  [{ read: true, expiresAt: '2026-03-20' }, 'Brief 1 maart 2026 Dringend: Beschikbaar tot 20 maart 2026'],
  [{ read: true, expiresAt: '2026-05-20' }, 'Brief 1 maart 2026 Beschikbaar tot 20 mei 2026'],
  [{ read: true, expiresAt: '2025-03-20' }, 'Brief 1 maart 2026'],
])('a document with %j is read as "%s"', (fields, label) => {
  jest.useFakeTimers({ now: new Date('2026-03-11T12:00') });
  expect(documentLabel({ id: '1', subject: 'Brief', receivedAt: '2026-03-01T12:00', ...fields })).toBe(label);
});

test('amounts have two decimals, and an unreadable one is not zero', () => {
  expect([12.5, '7', 0, '', 'veel', undefined].map(formatAmount)).toEqual([
    '12.50',
    '7.00',
    '0.00',
    '-',
    '-',
    '-',
  ]);
});

test('an IBAN shows in groups of four', () => {
  expect(['BE68539007547034', 'NL91ABNA0417164300'].map(formatIban)).toEqual([
    'BE68 5390 0754 7034',
    'NL91 ABNA 0417 1643 00',
  ]);
});
