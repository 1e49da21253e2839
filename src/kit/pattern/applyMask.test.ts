import { applyMask } from './applyMask';
import { formatMapping, type PatternType } from './masks';

test.each<[PatternType, string, string, string]>([
  ['rrn', '85073003328', '85.07.30-033.28', '85073003328'],
  ['rrn', '85.07.30-033.28', '85.07.30-033.28', '85073003328'],
  ['rrn', 'a85 07x3', '85.07.3', '85073'],
  // Deleting a digit also removes the dot before it.
  ['rrn', '85.07.', '85.07.', '8507'],
  ['rrn', '85.0', '85.0', '850'],
  ['iban', '68539007547034999', '6853 9007 5470 3499', '6853900754703499'],
  ['phone', '92123456', '9 212 34 56', '92123456'],
  ['uuid', '123E4567g-e89b', '123E4567-e89b', '123E4567e89b'],
  ['date', '31122026', '31.12.2026', '31122026'],
  ['date', '32', '3', '3'],
  ['date', '00', '0', '0'],
  ['date', '0113', '01.1', '011'],
  ['date', '0100', '01.0', '010'],
  ['price', '5', '€ 5', '5'],
  ['price', '123456', '€ 1.234,56', '123456'],
  ['price', '€ 1.234,567', '€ 12.345,67', '1234567'],
  ['price', '€ ', '€ ', ''],
])('%s: %s shows as %s', (type, typed, masked, bare) => {
  expect(applyMask(typed, formatMapping[type].format)).toEqual({ masked, bare });
});
