import ICAL from 'ical.js';

import { openStore } from '@/platform/storage';

import { chosenInfo, fields, readParams, toggleField } from './fields';
import { readChoice } from './storedChoice';
import { propsToVcard } from './vcard';

test('an independent parser reads the vCard back', () => {
  const note = `Eén, twee; C:\\drie\nTEL:0900 ${'é😀'.repeat(40)}`;
  const info = {
    firstName: 'Zoë, An',
    lastName: "D'Hondt; Maes",
    phone: '+32 470 12',
    organisation: 'Maes; zoon',
    email: 'a@b.be',
    function: 'Hoofd, ICT',
    note,
  };
  const text = propsToVcard(info);
  expect(
    ICAL.parse(text)[1].map(([name, parameters, , value]: unknown[]) => [name, parameters, value]),
  ).toEqual([
    ['version', {}, '4.0'],
    ['fn', {}, "Zoë, An D'Hondt; Maes"],
    ['n', {}, ["D'Hondt; Maes", 'Zoë, An', '', '', '']],
    ['tel', { type: ['cell', 'work'] }, '+32 470 12'],
    ['org', {}, 'Maes; zoon'],
    ['email', {}, 'a@b.be'],
    ['title', {}, 'Hoofd, ICT'],
    ['note', {}, note],
  ]);
  expect(Math.max(...text.split('\r\n').map((line) => new TextEncoder().encode(line).length))).toBe(75);
});

test('the choice filters what a link carries, and choosing none means all', () => {
  const link =
    'cvtapp://profiel/gegevens?firstName=An&lastName=Maes&phone=+32470&email=an+work@mail.be&note&other=x';
  const info = readParams(Object.fromEntries(new URL(link).searchParams));
  const all = { firstName: 'An', lastName: 'Maes', phone: '+32470', email: 'an+work@mail.be' };
  expect(chosenInfo(info, ['name', 'note'])).toEqual({ firstName: 'An', lastName: 'Maes' });
  expect(chosenInfo(info, [])).toEqual(all);
  expect(chosenInfo(info, ['function', 'note'])).toEqual(all);
  expect(toggleField(['phone', 'name'], 'email')).toEqual(['email', 'name', 'phone']);
});

test.each([
  ['["phone"]', ['phone']],
  ['[]', []],
  ['', fields],
  ['["phone"', fields],
  ['{"phone":true}', fields],
])('the stored choice %s', (stored, choice) => {
  openStore('galdrum').set('contactInfoEnabled', stored);
  expect(readChoice()).toEqual(choice);
});
