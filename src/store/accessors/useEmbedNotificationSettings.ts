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

/** Whether one embed may schedule local notifications. */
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
