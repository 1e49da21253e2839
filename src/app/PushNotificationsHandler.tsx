import { useEffect, useEffectEvent, useRef } from 'react';

import { subscribeToAppState } from '@/platform/appState';
import { device } from '@/platform/device';
import { createLogger } from '@/platform/log';
import { deviceToken as currentToken } from '@/platform/push';
import { useConnectionContext } from '@/shared/connection';
import { PushNotificationsPlatform } from '@/shared/enums';
import {
  useAppSelector,
  useDeleteDeviceMutation,
  useDeviceToken,
  useRegisterDeviceMutation,
  useUser,
} from '@/store';

const PushNotificationsLogger = createLogger('PUSH-NOTIFICATIONS');
const { IOS, ANDROID } = PushNotificationsPlatform;

/** Getting the token fails in a build without push credentials, which must not go unnoticed. */
const readToken = () =>
  currentToken().catch((error: unknown) => {
    PushNotificationsLogger.error('Could not get a push token', error);
    throw error;
  });

/** Registers or removes this phone's push token, following the citizen's eBox notification setting. */
export function PushNotificationsHandler() {
  const [registerDevice] = useRegisterDeviceMutation();
  const [deleteDevice] = useDeleteDeviceMutation();
  const wantsMessages = useAppSelector(({ notificationSettings }) => notificationSettings.ebox.enabled);
  const { deviceTokens, updateDeviceToken, deleteDeviceTokenForSSN } = useDeviceToken();
  const ssn = useUser().person?.registration?.id;
  const registered = ssn ? deviceTokens[ssn] : undefined;
  const { offline } = useConnectionContext();
  const runs = useRef(Promise.resolve());

  const synchronise = useEffectEvent(async () => {
    if (!ssn || offline) return;
    const deviceToken = wantsMessages ? await readToken() : undefined;
    if (deviceToken === registered) return;
    // The token is stored only after the backend confirms it, so the next run retries a failure.
    if (registered) {
      const { error } = await deleteDevice({ appBundleId: device.bundleId, deviceToken: registered });
      if (!error) {
        deleteDeviceTokenForSSN(ssn);
        PushNotificationsLogger.debug('Deleted device token');
      }
    }
    if (!deviceToken) return;
    await registerDevice({
      appBundleId: device.bundleId,
      deviceLabel: await device.deviceName(),
      deviceToken,
      platform: device.system === 'ios' ? IOS : ANDROID,
    }).unwrap();
    updateDeviceToken({ ssn, deviceToken });
    PushNotificationsLogger.debug('Updated device token');
  });

  useEffect(() => {
    function run() {
      // Serialised, so that a changed token is registered once. The next run repeats one that fails.
      runs.current = runs.current.then(synchronise).catch(() => undefined);
    }
    run();
    return subscribeToAppState((state) => state === 'active' && run());
  }, [ssn, registered, wantsMessages, offline]);

  return null;
}
