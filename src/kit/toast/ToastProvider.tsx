import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { rem } from '@/theme';

import { ToastCard } from './ToastCard';
import { ToastHost } from './ToastHost';

export function ToastProvider({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  return (
    <ToastHost
      offsetTop={insets.top + rem(4.5)}
      renderToast={(toast) => <ToastCard {...toast} buttonFont="regular" />}
    >
      {children}
    </ToastHost>
  );
}
