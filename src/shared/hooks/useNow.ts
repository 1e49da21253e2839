import { NavigationContext } from '@react-navigation/native';
import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { useContext, useEffect, useState } from 'react';

import { subscribeToAppState } from '@/platform/appState';

/** Just past the next whole minute, so that a comparison with that minute is never a tie. */
const nextMinute = (now: Date) => Math.ceil(now.getTime() / 60_000) * 60_000 + 1;

/**
 * The current time, renewed when the screen gains focus, when the app returns to the foreground and at midnight.
 * With `everyMinute` it also follows the clock while the screen has focus.
 * Use it in place of `new Date()` in a render, which the React compiler caches for the component's life.
 */
export function useNow({ everyMinute = false } = {}) {
  const navigation = useContext(NavigationContext);
  const [now, setNow] = useState(() => new Date());

  useEffect(() => {
    const renew = () => setNow(new Date());
    const midnight = setTimeout(renew, startOfDay(addDays(now, 1)).getTime() - Date.now());
    const tick = () => navigation?.isFocused() !== false && renew();
    const minute = everyMinute ? setTimeout(tick, nextMinute(now) - Date.now()) : undefined;
    const stopFocus = navigation?.addListener('focus', renew);
    const stopAppState = subscribeToAppState((state) => {
      if (state === 'active') renew();
    });
    return () => {
      clearTimeout(midnight);
      clearTimeout(minute);
      stopFocus?.();
      stopAppState();
    };
  }, [navigation, now, everyMinute]);

  return now;
}
