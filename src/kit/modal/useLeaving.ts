import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

/**
 * Calls back when the citizen leaves the screen around an open modal, as a link can make them do. The modal must close
 * then: a modal lies above the whole app, and would cover the next screen.
 */
export function useLeaving(isOpen: boolean, callBack: () => void) {
  const screen = use(NavigationContext);
  const leave = useEffectEvent(callBack);
  useEffect(() => {
    if (isOpen) return screen?.addListener('blur', () => leave());
  }, [isOpen, screen]);
}
