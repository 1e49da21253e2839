import type { GestureResponderEvent } from 'react-native';

import { oncePerTap } from './doubleTap';

type Tap = { at?: number; x?: number; on?: string; detail?: number; mayRepeat?: true };

/** Each case starts long after the last one. */
let start = 0;
beforeEach(() => (start += 10_000));

const tap = ({ at = 0, x = 50, on = 'next', ...native }: Tap) =>
  ({
    currentTarget: on,
    nativeEvent: { pageX: x, pageY: 700, timestamp: start + at, ...native },
  }) as unknown as GestureResponderEvent;

test.each<[string, next: Tap[], counted: number]>([
  ['quickly, with the unsteadiness of a finger', [{ at: 120, x: 62 }], 1],
  ['quickly, on what has taken the place of the first control', [{ at: 120, on: 'send' }], 1],
  ['quickly, and once more', [{ at: 200 }, { at: 400 }], 1],
  ['after a pause', [{ at: 400 }], 2],
  ['quickly, at another place', [{ at: 120, x: 100 }], 2],
  ['quickly, on a control that may repeat', [{ at: 120, mayRepeat: true }], 2],
  [
    'quickly, on a control that may repeat but was not tapped first',
    [{ at: 120, on: 'plus', mayRepeat: true }],
    1,
  ],
  ['with a key, in a browser', [{ at: 120, detail: 0 }], 2],
])('a second tap %s', (_, next, counted) => {
  const onPress = jest.fn();
  for (const { mayRepeat, ...each } of [{}, ...next]) oncePerTap(onPress, mayRepeat)?.(tap(each));
  expect(onPress).toHaveBeenCalledTimes(counted);
});

test.each([
  ['by a screen reader on Android', { nativeEvent: {} }],
  ['with Enter on a radio, in a browser', {}],
])('a press %s has no place, and always counts', (_, event) => {
  const onPress = jest.fn();
  const press = oncePerTap(onPress)!;
  press(event as GestureResponderEvent);
  press(event as GestureResponderEvent);
  expect(onPress).toHaveBeenCalledTimes(2);
});
