import { createContext, type ReactNode, useContext, useState, useSyncExternalStore } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { rem } from '@/theme';

import { createToastService, type ToastService } from './toastService';
import { type RenderToast, ToastStack } from './ToastStack';

const ToastContext = createContext<ToastService | null>(null);

/** Shows and hides toasts, from any component below the host. */
export function useToast(): Pick<ToastService, 'show' | 'hide'> {
  const service = useContext(ToastContext);
  if (!service) throw new Error('There is no toast host above this component');
  return service;
}

type Props = {
  children: ReactNode;
  /** Distance of the upper toasts from the top of the screen. */
  offsetTop: number;
  renderToast: RenderToast;
};

/** Draws toasts over its children. */
export function ToastHost({ children, offsetTop, renderToast }: Props) {
  const [service] = useState(createToastService);
  const toasts = useSyncExternalStore(service.subscribe, service.getToasts, service.getToasts);
  const insets = useSafeAreaInsets();
  // Just above the tab bar, which is this high.
  const offsetBottom = rem(5) + Math.max(insets.bottom, rem(1.5));

  return (
    <ToastContext value={service}>
      {children}
      {(['top', 'bottom'] as const).map((edge) => (
        <ToastStack
          key={edge}
          edge={edge}
          offsets={{ top: offsetTop, bottom: offsetBottom }}
          toasts={toasts.filter(({ placement = 'bottom' }) => placement === edge)}
          hide={service.hide}
          renderToast={renderToast}
        />
      ))}
    </ToastContext>
  );
}
