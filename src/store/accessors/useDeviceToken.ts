import { bindActionCreators } from '@reduxjs/toolkit';

import { useAppDispatch, useAppSelector } from '../hooks';
import { notificationSettingsSlice } from '../slices/notificationSettings';

const { updateDeviceToken, deleteDeviceToken } = notificationSettingsSlice.actions;

/** The push token registered for each citizen of this phone, by national register number. */
export function useDeviceToken() {
  const dispatch = useAppDispatch();
  const deviceTokens = useAppSelector(({ notificationSettings }) => notificationSettings.deviceTokens);
  const actions = { updateDeviceToken, deleteDeviceTokenForSSN: deleteDeviceToken };
  return { deviceTokens, ...bindActionCreators(actions, dispatch) };
}
