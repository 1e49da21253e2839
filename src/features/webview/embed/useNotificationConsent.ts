import { useStore } from 'react-redux';

import config from '@/config';
import { useTranslation } from '@/i18n';
import { notificationPermission, requestNotificationPermission } from '@/platform/notifications';
import { confirm } from '@/shared/confirm';
import { type RootState, useEmbedNotificationSettings } from '@/store';
import { selectEmbedNotificationSettingsById } from '@/store/slices/notificationSettings';

/** An embed may schedule notifications when both the phone and the citizen allow it. The citizen is asked once. */
export function useNotificationConsent(embedId: string) {
  const { t } = useTranslation('notifications');
  const store = useStore<RootState>();
  const { updateEmbedNotificationsEnabled, dismissEmbedNotificationsPrompt } =
    useEmbedNotificationSettings(embedId);

  async function readPermissions() {
    const phone = await notificationPermission();
    // From the store, not from a render: a waiting request must see the answer to the one before it.
    return { phone, ...selectEmbedNotificationSettingsById(store.getState(), embedId) };
  }

  const askConsent = () =>
    confirm(
      t('permissions.alert.consent.title', { app: config.app.name }),
      t('permissions.alert.consent.description'),
      { text: t('permissions.alert.consent.deny'), style: 'default' },
      { text: t('permissions.alert.consent.allow'), style: 'default' },
    );

  async function ensureConsent() {
    const { phone, enabled, promptDismissed } = await readPermissions();
    if (phone.granted && enabled) return true;
    if (promptDismissed || !(phone.granted || phone.canAskAgain)) return false;
    const isAllowed = phone.granted ? await askConsent() : (await requestNotificationPermission()).granted;
    updateEmbedNotificationsEnabled(isAllowed);
    dismissEmbedNotificationsPrompt();
    return isAllowed;
  }

  /** The permission state as the page sees it. */
  async function describePermissions() {
    const { phone, enabled, promptDismissed } = await readPermissions();
    return {
      ...phone,
      granted: phone.granted && enabled,
      canAskAgain: phone.canAskAgain && !promptDismissed,
      consent: enabled,
    };
  }

  return { ensureConsent, describePermissions };
}
