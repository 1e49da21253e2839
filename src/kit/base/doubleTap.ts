import type { GestureResponderEvent } from 'react-native';

/** The second tap of a double tap comes within this time (ms) and this distance. */
const TIME = 350;
const DISTANCE = 30;

/** The latest tap on any control. */
let last = { at: -Infinity, x: 0, y: 0, control: {} as unknown };

/**
 * Makes a press handler ignore the second half of a double tap. Many people tap twice where once is enough, and the
 * second tap lands on whatever the first one has put in its place: the next step's button, say.
 * A control that `mayRepeat` accepts quick taps, but not one that follows a tap on another control.
 */
export const oncePerTap = <Rest extends unknown[]>(
  onPress?: ((event: GestureResponderEvent, ...rest: Rest) => unknown) | null,
  mayRepeat = false,
) =>
  onPress
    ? (event: GestureResponderEvent, ...rest: Rest) => {
        if (!endsDoubleTap(event, mayRepeat)) onPress(event, ...rest);
      }
    : undefined;

/** Also remembers the tap, for the next one. */
function endsDoubleTap(event: GestureResponderEvent | undefined, mayRepeat: boolean) {
  const tap = event && readTap(event);
  if (!tap) return false;
  const isDouble = tap.at - last.at < TIME && Math.hypot(tap.x - last.x, tap.y - last.y) < DISTANCE;
  const isIgnored = isDouble && !(mayRepeat && tap.control === last.control);
  last = isIgnored ? { ...tap, control: last.control } : tap;
  return isIgnored;
}

/**
 * Nothing for a press by key, screen reader or switch: on Android it has no place, in browsers no click count. An iPhone
 * turns such a press into a touch, but the gestures for two of them take longer than a double tap.
 */
function readTap({ nativeEvent, timeStamp, currentTarget }: GestureResponderEvent) {
  type Native = Partial<typeof nativeEvent> & { detail?: number };
  // For Enter on a radio or checkbox, react-native-web passes the browser's own event, which has no `nativeEvent`.
  const { pageX, pageY, timestamp, detail }: Native = nativeEvent ?? {};
  if (pageX === undefined || pageY === undefined || detail === 0) return;
  // React Native's own `timeStamp` is when the event was handled; a busy phone handles the second tap late.
  return { at: timestamp ?? timeStamp, x: pageX, y: pageY, control: currentTarget };
}
