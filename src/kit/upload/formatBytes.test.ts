import { formatBytes } from './formatBytes';

test.each([
  [undefined, 2, undefined],
  [0, 2, '0 Bytes'],
  [1023, 2, '1023 Bytes'],
  [1024, 2, '1 KB'],
  [1152, 2, '1.13 KB'],
  [1_048_575, 2, '1024 KB'],
  [1_048_576, 2, '1 MB'],
  [1_500_000, 2, '1.43 MB'],
  [2560, 0, '3 KB'],
  [1536, -1, '2 KB'],
])('%s bytes with %s decimals', (bytes, decimals, text) => {
  expect(formatBytes(bytes, decimals)).toBe(text);
});
