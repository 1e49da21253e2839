/*
 * Checks the helpers for typed input with tables in which each row runs as its own test.
 */
import { parseSize, toggleSorted, withTokenPlaceholder } from './inputs';

// The first row needs a locale-aware sort: by character code "PMD" would come before "Papier en
// karton", because "M" precedes "a".
test.each([
  [['Huisvuil', 'PMD'], 'Papier en karton', ['Huisvuil', 'Papier en karton', 'PMD']],
  [['report', 'library'], 'library', ['report']],
])('toggling in %j the value %s', (selection, value, expected) => {
  expect(toggleSorted(selection, value)).toEqual(expected);
});

test.each([
  ['1200', 1200],
  ['12.9px', 12],
  ['', undefined],
  ['px', undefined],
  ['0', undefined],
  ['-5', undefined],
])('the size in "%s" is %s', (text, size) => {
  expect(parseSize(text)).toBe(size);
});

test.each([
  ['https://a.example', 'https://a.example?token={token}'],
  ['https://a.example?b=1', 'https://a.example?b=1&token={token}'],
  ['https://a.example/{token}', 'https://a.example/{token}'],
])('%s opens as %s', (url, expected) => {
  expect(withTokenPlaceholder(url)).toBe(expected);
});
