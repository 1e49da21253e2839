import type { PushNotificationsPlatform } from '@/shared/enums';

import { apiSlice } from '../api';

type DeviceRegistration = {
  appBundleId: string;
  deviceLabel: string;
  deviceToken: string;
  platform: PushNotificationsPlatform;
};

/** The backend identifies the citizen by the access token. Of its responses only the status counts. */
const pushNotificationsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    registerDevice: build.mutation<unknown, DeviceRegistration>({
      query: (body) => ({ url: 'push-notifications/device', method: 'POST', body, responseHandler: 'text' }),
    }),
    deleteDevice: build.mutation<unknown, Pick<DeviceRegistration, 'appBundleId' | 'deviceToken'>>({
      query: (body) => ({
        url: 'push-notifications/delete-device',
        method: 'POST',
        body,
        responseHandler: 'text',
      }),
    }),
  }),
});

export const { useRegisterDeviceMutation, useDeleteDeviceMutation } = pushNotificationsApi;
