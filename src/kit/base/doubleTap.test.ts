import type { GestureResponderEvent } from 'react-native';

import { isSecondTap } from './doubleTap';

type Tap = { at?: number; x?: number; on?: string; detail?: number };

/** Each case starts long after the last one. */
let start = 0;
beforeEach(() => (start += 10_000));

const tap = ({ at = 0, x = 50, on = 'next', ...native }: Tap) =>
  ({
    currentTarget: on,
    nativeEvent: { pageX: x, pageY: 700, timestamp: start + at, ...native },
  }) as unknown as GestureResponderEvent;

test.each<[string, second: Tap & { mayRepeat?: true }, isIgnored: boolean]>([
  ['quickly, with the unsteadiness of a finger', { at: 120, x: 62 }, true],
  ['quickly, on what has taken the place of the first control', { at: 120, on: 'send' }, true],
  ['after a pause', { at: 400 }, false],
  ['quickly, at another place', { at: 120, x: 100 }, false],
  ['quickly, on a control that may repeat', { at: 120, mayRepeat: true }, false],
  [
    'quickly, on a control that may repeat but was not tapped first',
    { at: 120, on: 'plus', mayRepeat: true },
    true,
  ],
  ['with a key, in a browser', { at: 120, detail: 0 }, false],
])('a second tap %s', (_, { mayRepeat, ...second }, isIgnored) => {
  expect(isSecondTap(tap({}))).toBe(false);
  expect(isSecondTap(tap(second), mayRepeat)).toBe(isIgnored);
});

test("a screen reader's presses on Android have no place, and all count", () => {
  const press = { nativeEvent: {} } as GestureResponderEvent;
  expect([press, press].map((event) => isSecondTap(event))).toEqual([false, false]);
});
