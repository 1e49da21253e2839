import { useEffect } from 'react';

import { useAnnounce } from '@/shared/hooks/useAnnounce';

import type { Toast } from './toastService';

/** Announces a toast and hides it after its duration, wherever it is rendered. */
export function ToastTimer({ toast, hide }: { toast: Toast; hide: (id: string) => void }) {
  useEffect(() => {
    const { id, duration = 4000 } = toast;
    if (!duration) return;
    const timer = setTimeout(() => hide(id), duration);
    return () => clearTimeout(timer);
  }, [toast, hide]);

  useAnnounce([toast.message, toast.subMessage].filter(Boolean).join(' '), { isInLiveRegion: true });

  return null;
}
