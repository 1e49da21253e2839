import { chooseCalendar } from './chooseCalendar';

const readOnly = { allowsModifications: false, isPrimary: true, accessLevel: 'owner' };
const shared = { allowsModifications: true, accessLevel: 'editor' };
const own = { allowsModifications: true, accessLevel: 'owner' };
const primary = { allowsModifications: true, isPrimary: true };

test.each([
  ['the primary calendar', [readOnly, shared, own, primary], primary],
  ["the user's own calendar", [readOnly, shared, own], own],
  ['any writable calendar', [readOnly, shared], shared],
  ['no read-only calendar', [readOnly], undefined],
])('chooses %s', (_, calendars, chosen) => {
  expect(chooseCalendar<{ allowsModifications: boolean }>(calendars)).toBe(chosen);
});
