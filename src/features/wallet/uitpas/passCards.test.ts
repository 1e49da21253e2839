import { isExpired, shownCards } from './passCards';

const card = (number?: string, region?: string) => ({ status: 'ACTIVE', number, region });

test.each([
  [
    [card('A', 'R1'), card('', 'R2'), card('C', 'R3'), card(undefined, 'R4')],
    [card('A', 'R1\r\nR2\r\nR4'), card('C', 'R3')],
  ],
  [[card(undefined, 'R2'), card('A')], [card('A', '\r\nR2')]],
  [
    [card(undefined, 'R1'), card()],
    [card(undefined, 'R1'), card()],
  ],
])('cards without a number add their region to the first with one (%#)', (cards, shown) =>
  expect(shownCards(cards)).toEqual(shown),
);

test.each([
  ['2026-03-14', true],
  ['2026-03-14T00:00:01Z', false],
  ['ooit', false],
  [undefined, false],
])('at midnight UTC on 14 March 2026, valid until %s is expired: %s', (validUntil, expected) =>
  expect(isExpired({ status: 'ACTIVE', validUntil }, new Date('2026-03-14T00:00:00Z'))).toBe(expected),
);
