/*
 * Checks how backend responses and route params are parsed when they are incomplete or malformed.
 */
import * as v from 'valibot';

import { branchWithIcon, clubDetails } from './records';
import { readParams } from './routeParams';

// Icon names match by exact case, and "constructor", a property that plain objects inherit, must
// still get the default icon.
test.each([
  ['Voetbal', 'sport-football'],
  ['Skiën', 'sport-skiing-skiis'],
  ['voetbal', 'sport-sneakers'],
  ['constructor', 'sport-sneakers'],
])('the branch "%s" gets the icon %s, and its sub-branches none', (name, icon) => {
  const subBranches = [{ id: '2', name: 'Tennis' }];
  expect(v.parse(branchWithIcon, { id: 1, name, subBranches })).toEqual({ id: '1', name, icon, subBranches });
});

// The null, the list holding null and the text in place of a list are dropped without failing the
// club.
test('a club needs only its id and name', () => {
  const response = {
    id: 7,
    name: 'Olympia',
    registeredOfficeAddress: null,
    locations: [null],
    isMemberOf: 'x',
  };
  expect(v.parse(clubDetails, response)).toEqual({ id: '7', name: 'Olympia' });
});

test.each([undefined, { id: '', title: 3, activeTab: 5, subBranches: 'all', sportClubs: '[]' }])(
  'the route params %j name no record',
  (params) => expect(readParams(params)).toEqual({ title: 'Sport in uw buurt' }),
);
