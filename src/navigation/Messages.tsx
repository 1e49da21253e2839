import { useEffect, useEffectEvent } from 'react';

import { useMessageAction } from '@/components/hooks';
import { useToast } from '@/kit/toast';
import { useMessages } from '@/store';

/** Shows the tenant's info messages as toasts, one at a time, each until it is closed. */
export function Messages() {
  const toast = useToast();
  const runAction = useMessageAction();
  const { unseenInfoMessage, markAsShown, markAsDismissed } = useMessages();

  const show = useEffectEvent(() => {
    if (!unseenInfoMessage) return;
    const { id, message, action } = unseenInfoMessage;
    toast.show(message, {
      type: 'accent',
      closeable: true,
      duration: 0,
      onClose: () => markAsDismissed(id),
      action: action?.label
        ? {
            type: 'button',
            label: action.label,
            closeOnClick: true,
            onPress: () => {
              markAsShown(id);
              runAction(action);
            },
          }
        : undefined,
    });
  });
  useEffect(() => show(), [unseenInfoMessage?.id]);

  return null;
}
