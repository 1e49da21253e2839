import type { IconName } from '@/kit/icon';
import { createValue } from '@/platform/observable';

export type ToastType = 'info' | 'success' | 'warning' | 'error' | 'accent' | 'default';

export type ToastAction = {
  type: 'button' | 'text';
  label: string;
  /** Opens outside the app; without one, `onPress` is called. */
  url?: string;
  onPress?: () => void;
  closeOnClick?: boolean;
};

export type ToastOptions = {
  type?: ToastType;
  /** Replaces the icon of the type. */
  icon?: IconName;
  closeable?: boolean;
  /** In milliseconds; 0 keeps the toast until it is closed. Ignored with an action. */
  duration?: number;
  subMessage?: string;
  placement?: 'top' | 'bottom';
  animationType?: 'slide-in';
  action?: ToastAction;
  onClose?: () => void;
};

export type Toast = ToastOptions & { id: string; message: string };

/** Nobody should have to reach an action in time, so a toast with one stays until it is closed. */
const untilClosed = { duration: 0, closeable: true };

/** Toasts with the same message count as duplicates only if these are equal too. */
const duplicateKeys = ['type', 'subMessage', 'duration'] as const;

/** Holds the visible toasts, newest first, so that a new toast is in view and the others don't move. */
export function createToastService() {
  const shown = createValue<Toast[]>([]);
  let count = 0;

  return {
    shown,
    /**
     * Shows a toast and returns its id. Showing a duplicate restarts the timer of the visible one; one with an action
     * replaces it instead, so that a citizen sees and hears that something new has happened.
     */
    show(message: string, given: ToastOptions = {}) {
      const options = { ...given, ...(given.action && untilClosed) };
      const toasts = shown.get();
      const twin = toasts.find(
        (toast) => toast.message === message && duplicateKeys.every((key) => toast[key] === options[key]),
      );
      const isRestart = twin && !options.action;
      const id = isRestart ? twin.id : `toast-${++count}`;
      const toast = { ...options, id, message };
      shown.set(
        isRestart
          ? toasts.map((other) => (other === twin ? toast : other))
          : [toast, ...toasts.filter((other) => other !== twin)],
      );
      return id;
    },
    hide(id: string) {
      const toasts = shown.get();
      const toast = toasts.find((other) => other.id === id);
      if (!toast) return;
      shown.set(toasts.filter((other) => other !== toast));
      toast.onClose?.();
    },
  };
}

export type ToastService = ReturnType<typeof createToastService>;
