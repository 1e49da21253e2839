import { createSelector, createSlice, type PayloadAction } from '@reduxjs/toolkit';

type Choice = { enabled: boolean; promptDismissed: boolean };
type Reminder = {
  enabled: boolean;
  /** A timestamp of which only the local hour and minute are used. */
  time: string;
};

type NotificationSettings = {
  recycling: Choice & { dayBefore: Reminder; dayOf: Reminder };
  ebox: Choice;
  /** Keyed by an embed's single-sign-on name, or else its URL. */
  embeds: Record<string, Choice>;
  /** The push token registered for each citizen of this phone, by national register number. */
  deviceTokens: Record<string, string>;
};

const at = (hour: number) => new Date(2022, 0, 1, hour).toISOString();
const off: Choice = { enabled: false, promptDismissed: false };

export const initialNotificationSettingsState: NotificationSettings = {
  recycling: { ...off, dayBefore: { enabled: true, time: at(19) }, dayOf: { enabled: false, time: at(7) } },
  ebox: off,
  embeds: {},
  deviceTokens: {},
};

/** Enabling also counts as having been asked. */
const enable = (choice: Choice, enabled: boolean) => {
  choice.enabled = enabled;
  choice.promptDismissed ||= enabled;
};

export const notificationSettingsSlice = createSlice({
  name: 'notificationSettings',
  initialState: initialNotificationSettingsState,
  reducers: {
    dismissRecyclingNotificationsPrompt: (state) => {
      state.recycling.promptDismissed = true;
    },
    updateRecycleGlobalEnabled: (state, { payload }: PayloadAction<boolean>) => {
      enable(state.recycling, payload);
    },
    updateRecycleDayBeforeEnabled: (state, { payload }: PayloadAction<boolean>) => {
      state.recycling.dayBefore.enabled = payload;
    },
    updateRecycleDayBeforeTime: (state, { payload }: PayloadAction<string>) => {
      state.recycling.dayBefore.time = payload;
    },
    updateRecycleDayOfEnabled: (state, { payload }: PayloadAction<boolean>) => {
      state.recycling.dayOf.enabled = payload;
    },
    updateRecycleDayOfTime: (state, { payload }: PayloadAction<string>) => {
      state.recycling.dayOf.time = payload;
    },
    dismissEboxNotificationsPrompt: (state) => {
      state.ebox.promptDismissed = true;
    },
    updateEboxEnabled: (state, { payload }: PayloadAction<boolean>) => {
      enable(state.ebox, payload);
    },
    updateDeviceToken: (state, { payload }: PayloadAction<{ ssn: string; deviceToken: string }>) => {
      state.deviceTokens[payload.ssn] = payload.deviceToken;
    },
    deleteDeviceToken: (state, { payload }: PayloadAction<string>) => {
      delete state.deviceTokens[payload];
    },
    updateEmbedNotificationEnabled: (
      state,
      { payload }: PayloadAction<{ embedId: string; enabled: boolean }>,
    ) => {
      enable((state.embeds[payload.embedId] ??= { ...off }), payload.enabled);
    },
    dismissEmbedNotificationPrompt: (state, { payload }: PayloadAction<string>) => {
      (state.embeds[payload] ??= { ...off }).promptDismissed = true;
    },
    resetEmbedNotifications: (state, { payload }: PayloadAction<string>) => {
      delete state.embeds[payload];
    },
    resetAllEmbedNotifications: (state) => {
      state.embeds = {};
    },
  },
});

type WithSettings = { notificationSettings: NotificationSettings };

export const selectEmbedNotificationSettingsById = createSelector(
  [(state: WithSettings) => state.notificationSettings.embeds, (_: WithSettings, embedId: string) => embedId],
  (embeds, embedId) => embeds[embedId] ?? off,
);
