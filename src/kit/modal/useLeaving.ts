import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

/**
 * Calls back when the screen of an open modal loses focus, for example through a deep link. The modal must close then,
 * or it would cover the next screen.
 */
export function useLeaving(isOpen: boolean, callBack: () => void) {
  const screen = useContext(NavigationContext);
  const leave = useEffectEvent(callBack);
  useEffect(() => {
    if (isOpen) return screen?.addListener('blur', () => leave());
  }, [isOpen, screen]);
}
