import { translate } from '@/i18n';
import { showAlert } from '@/platform/alert';

/** `keep` labels the button that stays in the flow; "Annuleren" without it. */
export type CancelQuestion = { title: string; message: string; confirm: string; keep?: string };

/** Staying comes last, which on Android is the place of the default button. A tap outside the alert also stays. */
export const askToCancel = ({ title, message, confirm, keep }: CancelQuestion, onCancel: () => void) =>
  showAlert(
    title,
    message,
    [
      { text: confirm, style: 'destructive', onPress: onCancel },
      { text: keep ?? translate('common:general.cancel.title'), style: 'cancel' },
    ],
    { cancelable: true },
  );
