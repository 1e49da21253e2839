import { NavigationContext } from '@react-navigation/native';
import { addDays } from 'date-fns/addDays';
import { startOfDay } from 'date-fns/startOfDay';
import { use, useEffect, useState } from 'react';

import { subscribeToAppState } from '@/platform/appState';

/**
 * The current time, renewed when the screen gains focus, when the app returns to the foreground and at midnight.
 * Use it in place of `new Date()` in a render, which the React compiler caches for the component's life.
 */
export function useNow() {
  const navigation = use(NavigationContext);
  const [now, setNow] = useState(() => new Date());

  useEffect(() => {
    const renew = () => setNow(new Date());
    const midnight = setTimeout(renew, startOfDay(addDays(now, 1)).getTime() - Date.now());
    const stopFocus = navigation?.addListener('focus', renew);
    const stopAppState = subscribeToAppState((state) => {
      if (state === 'active') renew();
    });
    return () => {
      clearTimeout(midnight);
      stopFocus?.();
      stopAppState();
    };
  }, [navigation, now]);

  return now;
}
