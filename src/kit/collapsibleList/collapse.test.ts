import { collapse } from './collapse';

test.each([
  ['at the top', 0, 200, 200, 0],
  ['on the way', 120, 200, 80, 0.6],
  ['past the header', 300, 200, 0, 1],
  ['pulled down', -20, 200, 220, 0],
  ['without a header', 0, 0, 0, 1],
])('%s', (_, offset, headerHeight, barTop, titleOpacity) => {
  expect(collapse(offset, headerHeight)).toEqual({ barTop, titleOpacity });
});
