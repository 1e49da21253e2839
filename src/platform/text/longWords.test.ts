import { breakLongWords } from './longWords';

test.each([
  ['uw overheidsdocumenten.', 2, 'uw over|heids|do|cu|men|ten.'],
  ['uw overheidsdocumenten.', 1, 'uw overheidsdocumenten.'],
  ['uw documenten', 2, 'uw documenten'],
  ['omgevingsvergunningen@example.org', 2, 'omgevingsvergunningen@example.org'],
  ['https://example.org/omgevingsvergunningen', 2, 'https://example.org/omgevingsvergunningen'],
])('%s at font scale %d', (text, fontScale, expected) => {
  expect(breakLongWords(text, fontScale).replaceAll('\u00AD', '|')).toBe(expected);
});
