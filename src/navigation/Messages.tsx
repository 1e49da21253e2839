import { useEffect, useEffectEvent } from 'react';

import { useMessageAction } from '@/components/hooks';
import { useToast } from '@/kit/toast';
import { useMessages } from '@/store';

/** Shows what the tenant has to tell, one message at a time, until the citizen closes it. */
export function Messages() {
  const toast = useToast();
  const carryOut = useMessageAction();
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
              carryOut(action);
            },
          }
        : undefined,
    });
  });
  useEffect(() => show(), [unseenInfoMessage?.id]);

  return null;
}
