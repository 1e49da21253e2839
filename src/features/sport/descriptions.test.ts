/*
 * Pins down the Dutch texts that rows, tiles and detail sections show for clubs and locations. The
 * tables merge a few fields into a minimal record, so each case shows what a missing, empty or
 * zero field does to the result.
 */
import { clubFacts, clubLabel, locationFacts, locationLabel, offerTiles } from './descriptions';

const club = { id: '1', name: 'Olympia' };
const judo = { id: 'j', name: 'Judo' };
const address = { street: 'Markt', houseNumber: '1', postalCode: '9995', city: 'Korvaal' };

// An empty branch list reads the same as a missing one: the "sporttak" part disappears together
// with its comma.
test.each([
  [{}, 'Olympia'],
  [{ isGSport: true, availableSportBranches: [] }, 'Olympia, G-sportclub'],
  [
    { isGSport: true, availableSportBranches: [judo, { id: 'd', name: 'Dansen' }] },
    'Olympia, sporttak: Judo, Dansen, G-sportclub',
  ],
])('the row of the club %j reads "%s"', (fields, expected) => {
  expect(clubLabel({ ...club, ...fields })).toBe(expected);
});

// A partial address keeps its fixed punctuation: without house number and postal code, "Markt" and
// "Korvaal" are joined as "Markt ,  Korvaal", with two spaces after the comma.
test.each([
  [{ type: 'Dojo', address }, 'Olympia, Dojo, Markt 1, 9995 Korvaal'],
  [{ address: { street: 'Markt', city: 'Korvaal' } }, 'Olympia, Markt ,  Korvaal'],
  [{}, 'Olympia'],
])('the row of the location %j reads "%s"', (fields, expected) => {
  expect(locationLabel({ ...club, ...fields })).toBe(expected);
});

test('a club offers one tile for each sub-branch, and none for a branch without any', () => {
  const dance = { id: 'd', name: 'Dansen', icon: 'shoe', subBranches: [{ id: 'b', name: 'Ballet' }] };
  expect(offerTiles({ ...club, availableSportBranches: [judo, dance] })).toEqual([
    { id: 'd-b', title: 'Dansen', subtitle: 'Ballet', icon: 'shoe' },
  ]);
});

// Both an empty membership list and a date that can't be read lead to no fact at all, not to a
// label without a value.
test.each([
  [{ isMemberOf: [], foundingDate: 'long ago' }, []],
  [
    { isMemberOf: ['Bond', 'Raad'], contactAddress: address, foundingDate: '1974-09-03' },
    ['Lid van: Bond, Raad', 'Correspondentieadres: Markt 1, 9995 Korvaal', 'Datum oprichting: 03.09.1974'],
  ],
])('the facts of the club %j are %j', (fields, expected) => {
  expect(clubFacts({ ...club, ...fields }).map(({ label, value }) => `${label}: ${value}`)).toEqual(expected);
});

// Just the number 0 is dropped. The text "0" and the boolean false are real answers and stay, and
// a missing value becomes an empty text.
test.each([
  [{ value: 0, suffix: 'm' }, []],
  [{ value: '0' }, ['0']],
  [{ value: false }, ['Nee']],
  [{ value: true }, ['Ja']],
  [{ value: 12.5, suffix: 'm' }, ['12.5 m']],
  [{}, ['']],
])('the location property %j shows %j', (fields, expected) => {
  expect(locationFacts([{ id: '1', name: 'Lengte', ...fields }]).map(({ value }) => value)).toEqual(expected);
});
