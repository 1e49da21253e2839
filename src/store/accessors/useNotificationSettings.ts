import { useAppSelector } from '../hooks';
import { notificationSettingsSlice } from '../slices/notificationSettings';
import { useActions } from './useActions';

const { actions } = notificationSettingsSlice;

const recyclingActions = {
  updateRecycleGlobalEnabled: actions.updateRecycleGlobalEnabled,
  updateRecycleDayBeforeEnabled: actions.updateRecycleDayBeforeEnabled,
  updateRecycleDayBeforeTime: actions.updateRecycleDayBeforeTime,
  updateRecycleDayOfEnabled: actions.updateRecycleDayOfEnabled,
  updateRecycleDayOfTime: actions.updateRecycleDayOfTime,
  dismissRecyclingNotificationsPrompt: actions.dismissRecyclingNotificationsPrompt,
};

const eboxActions = {
  updateEboxEnabled: actions.updateEboxEnabled,
  dismissEboxNotificationsPrompt: actions.dismissEboxNotificationsPrompt,
};

export function useRecyclingNotificationSettings() {
  const recyclingNotificationSettings = useAppSelector((state) => state.notificationSettings.recycling);
  return { recyclingNotificationSettings, ...useActions(recyclingActions) };
}

export function useEboxNotificationSettings() {
  const eboxNotificationSettings = useAppSelector((state) => state.notificationSettings.ebox);
  return { eboxNotificationSettings, ...useActions(eboxActions) };
}
