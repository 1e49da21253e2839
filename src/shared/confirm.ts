/*
 * Turns the callbacks of a system alert into a promise, so that a caller can await the answer as a
 * boolean.
 */
import { translate } from '@/i18n';
import { type AlertButton, type AlertOptions, showAlert } from '@/platform/alert';

/**
 * Leaves out `onPress`, because the handlers are what settles the promise.
 */
type Button = Omit<AlertButton, 'onPress'>;

/** Asks a yes-or-no question in a system alert. Dismissing the alert counts as no. */
export function confirm(
  title: string,
  message?: string,
  cancelButton: Button = { text: translate('common:general.cancel.title'), style: 'cancel' },
  confirmButton: Button = { text: translate('common:general.confirm.title'), style: 'destructive' },
  options: Omit<AlertOptions, 'onDismiss'> = {},
) {
  // Only the first `resolve` counts, so a dismissal reported after a button press can't change the
  // answer.
  return new Promise<boolean>((resolve) =>
    showAlert(
      title,
      message,
      [
        { ...cancelButton, onPress: () => resolve(false) },
        { ...confirmButton, onPress: () => resolve(true) },
      ],
      { ...options, onDismiss: () => resolve(false) },
    ),
  );
}
