import { useAppDispatch, useAppSelector } from '../hooks';
import {
  notificationSettingsSlice,
  selectEmbedNotificationSettingsById,
} from '../slices/notificationSettings';

const {
  updateEmbedNotificationEnabled,
  dismissEmbedNotificationPrompt,
  resetEmbedNotifications,
  resetAllEmbedNotifications,
} = notificationSettingsSlice.actions;

/** Whether one embedded service may plan notifications on this phone. */
export function useEmbedNotificationSettings(embedId: string) {
  const dispatch = useAppDispatch();
  return {
    embedNotificationSettings: useAppSelector((state) => selectEmbedNotificationSettingsById(state, embedId)),
    updateEmbedNotificationsEnabled: (enabled: boolean) =>
      dispatch(updateEmbedNotificationEnabled({ embedId, enabled })),
    dismissEmbedNotificationsPrompt: () => dispatch(dismissEmbedNotificationPrompt(embedId)),
    resetEmbedNotifications: () => dispatch(resetEmbedNotifications(embedId)),
    resetAllEmbedNotifications: () => dispatch(resetAllEmbedNotifications()),
  };
}
