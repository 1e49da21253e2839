import type { ContactChannel, Slot } from './api';
import { mapsQuery } from './channels';
import { closingDayRows, weekRows } from './hoursRows';
import { channelClosedLabelFn } from './openingHours';
import { withScheme } from './openLink';

const morning = { from: '09:00', to: '12:00' };
const afternoon = { from: '13:00', to: '17:00', remark: 'Op afspraak' };
const onWednesday = (...slots: Slot[]) => [[], [], [], slots];
const wednesdayAt = (time: string) => new Date(`2026-03-11T${time}`);

const channel = (availability: ContactChannel['availability'] = {}, rest = {}): ContactChannel => ({
  type: 'location',
  name: 'Loket',
  availability: {
    hours: onWednesday(morning, afternoon),
    closedInformation: 'Dicht',
    exceptionallyClosedInformation: 'Feestdag',
    ...availability,
  },
  ...rest,
});

test.each<[string, ContactChannel, string, boolean, string | undefined]>([
  ['at the opening minute', channel(), '09:00:00', true, 'Dicht'],
  ['just after it', channel(), '09:00:01', false, 'Open tot 12:00'],
  ['at the closing minute', channel(), '12:00:00', true, 'Dicht'],
  ['in the second slot', channel(), '14:00', false, 'Open tot 17:00'],
  ['on a day without slots', channel({ hours: [[morning]] }), '10:00', true, 'Dicht'],
  [
    'in a slot without an end',
    channel({ hours: onWednesday(morning, { from: '09:30' }) }),
    '10:00',
    true,
    'Dicht',
  ],
  [
    'with an invalid time',
    channel({ hours: onWednesday({ from: '09:00', to: '25:00' }) }),
    '10:00',
    true,
    'Dicht',
  ],
  ['with an empty open text', channel({ openInformation: '' }), '10:00', false, ''],
  [
    'when switched off',
    channel({}, { openingHours: { isOpen: true, active: false } }),
    '10:00',
    true,
    'Dicht',
  ],
  [
    'in the slots of a closing day',
    channel({ exceptions: [{ date: '2026-03-11', hours: [morning] }] }),
    '10:00',
    true,
    'Feestdag',
  ],
  [
    'before a closing day',
    channel({ exceptions: [{ date: '2026-03-12' }] }),
    '10:00',
    false,
    'Open tot 12:00',
  ],
  ['without hours', channel({ hours: undefined }), '10:00', true, ''],
  ['that is a form', { type: 'form', name: 'E-mail' }, '03:00', false, undefined],
  ['that is a link', channel({}, { type: 'link' }), '10:00', true, ''],
])('a channel %s', (_, subject, time, closed, label) => {
  expect(channelClosedLabelFn(subject, wednesdayAt(time))).toEqual({ closed, label });
});

test('the week starts on Monday, and the API on Sunday', () => {
  const rows = weekRows([[afternoon], [], [], [morning, afternoon]]);
  expect([rows[0], rows[2], rows[6]]).toEqual([
    { label: 'Maandag', time: [], remark: [] },
    { label: 'Woensdag', time: ['09:00-12:00', '13:00-17:00'], remark: ['', 'Op afspraak'] },
    { label: 'Zondag', time: ['13:00-17:00'], remark: ['Op afspraak'] },
  ]);
});

test('a closing day lists the slots in which the place opens anyway', () => {
  const days = [
    { date: '2025-12-24', information: 'Kerstavond', hours: [morning, afternoon] },
    { date: '2025-12-25' },
  ];
  expect(closingDayRows(days)).toEqual([
    {
      time: '24 december 2025',
      label: 'Kerstavond\r\nGeopend 09:00 - 12:00\r\nGeopend 13:00 - 17:00, Op afspraak',
    },
    { time: '25 december 2025', label: 'Gesloten' },
  ]);
});

test.each([
  ['ios', 'Loket, Markt 1, 9995 Korvaal'],
  ['android', 'Markt 1, 9995 Korvaal(Loket)'],
] as const)('the maps query on %s', (system, query) => {
  expect(mapsQuery(channel({}, { value: { address: 'Markt 1\n9995 Korvaal' } }), system)).toBe(query);
});

test.each([
  ['www.example.org', 'https://www.example.org'],
  ['example.org:8080/loket', 'https://example.org:8080/loket'],
  ['tel:7368', 'tel:7368'],
])('%s opens as %s', (link, url) => expect(withScheme(link)).toBe(url));
