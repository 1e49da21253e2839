import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

import { announce } from '@/platform/display';

type Options = {
  /** The text is rendered in a live region, which every platform but iOS announces by itself. */
  isInLiveRegion?: boolean;
};

/**
 * Announces an error or a result to screen readers when it appears or changes: `useAnnounce(isError && message)`.
 * Screens that are mounted but not focused stay silent. Toasts, form messages and the offline notice use it already.
 */
export function useAnnounce(text: string | false | null | undefined, { isInLiveRegion }: Options = {}) {
  const navigation = useContext(NavigationContext);
  const say = useEffectEvent((message: string) => {
    if (isInLiveRegion && Platform.OS !== 'ios') return;
    if (!navigation || navigation.isFocused()) announce(message);
  });
  useEffect(() => {
    if (text) say(text);
  }, [text]);
}
