/*
 * Checks names and initials: an empty used name falls back to the first of firstNames, and 'van'
 * counts for the initials.
 */
import { fullName, initials } from './names';

test.each([
  [{ usedFirstName: 'Lies', firstNames: ['Elisabeth'], lastNames: ['van', 'Damme'] }, 'Lies van Damme', 'LV'],
  [{ usedFirstName: '', firstNames: ['Émile', 'Jan'], lastNames: ['Claes'] }, 'Émile Claes', 'ÉC'],
  [{ usedFirstName: '', firstNames: [], lastNames: ['Claes'] }, 'Claes', 'C'],
])('%j is shown as %s, %s', (person, name, letters) => {
  expect([fullName(person), initials(person)]).toEqual([name, letters]);
});
