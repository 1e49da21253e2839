import { renderHook } from '@testing-library/react-native';

import { useOncePerLink } from './useOncePerLink';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

type Render = [link: string, target?: string];

test.each<[string, Render[], string[]]>([
  ['waits for the target', [['1'], ['1', 'a']], ['a']],
  ['ignores a refetch', [['1', 'a'], ['1', 'b'], ['1'], ['1', 'c']], ['a']],
  [
    'opens a repeated link',
    [
      ['1', 'a'],
      ['2', 'a'],
    ],
    ['a', 'a'],
  ],
  ['opens a link again after another that found nothing', [['1', 'a'], ['2'], ['1', 'a']], ['a', 'a']],
])('%s', (_, [first, ...later], expected) => {
  const opened: string[] = [];
  const { rerender } = renderHook(
    ([link, target]: Render) => useOncePerLink(link, target, (found) => opened.push(found)),
    { initialProps: first! },
  );
  later.forEach((render) => rerender(render));
  expect(opened).toEqual(expected);
});
