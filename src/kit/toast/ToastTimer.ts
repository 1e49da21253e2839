import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

import type { Toast } from './toastService';

/** Announces a toast and takes it away after its time, wherever it is drawn. */
export function ToastTimer({ toast, hide }: { toast: Toast; hide: (id: string) => void }) {
  useEffect(() => {
    const { id, duration = 4000 } = toast;
    if (!duration) return;
    const timer = setTimeout(() => hide(id), duration);
    return () => clearTimeout(timer);
  }, [toast, hide]);

  useEffect(() => {
    // The live region serves the others.
    if (Platform.OS !== 'ios') return;
    const text = [toast.message, toast.subMessage].filter(Boolean).join(' ');
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [toast]);

  return null;
}
