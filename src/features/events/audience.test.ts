/*
 * Runs age range texts through both steps, from text to bounds and from bounds to group, and
 * checks the label match on its own.
 */
import { eventTypeAgeGroup, hiddenLabelUitPas, stringAgeRangeToObject } from './audience';

// "12-16" gets no group: 12 is below 16 and 16 is above 12.
test.each([
  ['6-12', 6, 12, 'vlieg'],
  ['-12', 0, 12, 'vlieg'],
  ['16-26', 16, 26, 'uitx'],
  ['12-16', 12, 16, 'none'],
  ['18-', 18, 100, 'none'],
  ['-', 0, 100, 'none'],
  ['alle-leeftijden', 0, 100, 'none'],
  [undefined, 0, 100, 'none'],
])('the age range %s is %d to %d, group %s', (text, minAge, maxAge, group) => {
  const range = stringAgeRangeToObject(text);
  expect(range).toEqual({ minAge, maxAge });
  expect(eventTypeAgeGroup(range)).toBe(group);
});

test('UiTPAS counts anywhere in a label, in its exact case', () => {
  expect(
    [['x', 'Regio UiTPAS Oost'], ['uitpas'], undefined].map((labels) => hiddenLabelUitPas(labels)),
  ).toEqual([true, false, false]);
});
