import { placeLink, splitWords } from './splitWords';

test.each([
  [{ startPositionIndex: 2, isReplacing: true, replaceCounter: 2 }, 'a:0 b:1 {{link}}:-1 e:4'],
  [{ startPositionIndex: 1, replaceCounter: 2 }, 'a:0 {{link}}:-1 b:1 c:2 d:3 e:4'],
  [{ startPositionIndex: 5 }, 'a:0 b:1 c:2 d:3 e:4'],
])('a link at %j', (link, expected) => {
  const placed = placeLink(splitWords('a b c d e'), link);
  expect(placed.map(({ word, position }) => `${word}:${position}`).join(' ')).toBe(expected);
});
