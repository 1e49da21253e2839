import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useLayoutEffect } from 'react';

/** Shows its children in the right slot of the screen's top bar for as long as it is mounted. */
export function HeaderRight({ children }: { children: ReactNode }) {
  const navigation = useContext(NavigationContext);
  useLayoutEffect(() => {
    navigation?.setOptions({ headerRight: () => children });
    return () => navigation?.setOptions({ headerRight: undefined });
  }, [navigation, children]);
  return null;
}
