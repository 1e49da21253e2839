import { chooseIcon } from './chooseIcon';

test.each([
  ['calendar', 'folder', 'calendar'],
  ['not-in-the-font', 'folder', 'folder'],
  ['not-in-the-font', undefined, 'question-mark'],
  [undefined, 'folder', 'folder'],
  [undefined, undefined, undefined],
] as const)('icon %s with fallback %s gives %s', (icon, fallback, expected) => {
  expect(chooseIcon(icon, fallback)).toBe(expected);
});
