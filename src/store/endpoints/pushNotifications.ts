import type { PushNotificationsPlatform } from '@/shared/enums';

import { apiSlice } from '../api';

type DeviceRegistration = {
  appBundleId: string;
  deviceLabel: string;
  deviceToken: string;
  platform: PushNotificationsPlatform;
};

/** The backend identifies the citizen by the access token. */
const pushNotificationsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    registerDevice: build.mutation<unknown, DeviceRegistration>({
      query: (body) => ({ url: 'push-notifications/device', method: 'POST', body }),
    }),
    deleteDevice: build.mutation<unknown, Pick<DeviceRegistration, 'appBundleId' | 'deviceToken'>>({
      query: (body) => ({ url: 'push-notifications/delete-device', method: 'POST', body }),
    }),
  }),
});

export const { useRegisterDeviceMutation, useDeleteDeviceMutation } = pushNotificationsApi;
