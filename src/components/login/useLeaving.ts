import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * Calls back when the citizen leaves the screen around, as a link can make them do. A sheet must close then: phones
 * halt what is out of view, and a halted sheet covers the app for good.
 */
export function useLeaving(callBack: () => void) {
  const screen = use(NavigationContext);
  const leave = useEffectEvent(callBack);
  useEffect(() => screen?.addListener('blur', () => leave()), [screen]);
}
