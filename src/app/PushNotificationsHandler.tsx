import { useEffect, useEffectEvent, useRef } from 'react';

import { device } from '@/platform/device';
import { createLogger } from '@/platform/log';
import { deviceToken as currentToken } from '@/platform/push';
import { PushNotificationsPlatform } from '@/shared/enums';
import {
  notificationSettingsSlice,
  useAppDispatch,
  useAppSelector,
  useDeleteDeviceMutation,
  useRegisterDeviceMutation,
  useUser,
} from '@/store';

const logger = createLogger('PUSH-NOTIFICATIONS');
const { updateDeviceToken, deleteDeviceToken } = notificationSettingsSlice.actions;
const { IOS, ANDROID } = PushNotificationsPlatform;

/** Keeps the backend's list of phones in step with whether the signed-in citizen wants eBox messages here. */
export function PushNotificationsHandler() {
  const dispatch = useAppDispatch();
  const [registerDevice] = useRegisterDeviceMutation();
  const [deleteDevice] = useDeleteDeviceMutation();
  const { ebox, deviceTokens } = useAppSelector(({ notificationSettings }) => notificationSettings);
  const ssn = useUser().person?.registration?.id;
  const registered = ssn ? deviceTokens[ssn] : undefined;
  const runs = useRef(Promise.resolve());

  const synchronise = useEffectEvent(async () => {
    if (!ssn) return;
    const deviceToken = ebox.enabled ? await currentToken() : undefined;
    if (deviceToken === registered) return;
    // Only what the backend has confirmed is remembered; the next run tries again.
    if (registered) {
      const { error } = await deleteDevice({ appBundleId: device.bundleId, deviceToken: registered });
      if (!error) dispatch(deleteDeviceToken(ssn));
    }
    if (!deviceToken) return;
    await registerDevice({
      appBundleId: device.bundleId,
      deviceLabel: await device.deviceName(),
      deviceToken,
      platform: device.system === 'ios' ? IOS : ANDROID,
    }).unwrap();
    dispatch(updateDeviceToken({ ssn, deviceToken }));
  });

  useEffect(() => {
    // One after the other: a changed token is registered once.
    runs.current = runs.current
      .then(synchronise)
      .catch(() => logger.debug('Could not update the registration'));
  }, [ssn, registered, ebox.enabled]);

  return null;
}
