import config, { useFeatures } from '@/config';

import { useAppDispatch, useAppSelector } from '../hooks';
import { galdrumSlice } from '../slices/galdrum';
import { notificationSettingsSlice } from '../slices/notificationSettings';

type GaldrumFlag = {
  enabled?: boolean;
  allowActivation?: boolean;
  client?: string;
  url?: string;
  nocturneUrl?: string;
  title?: string;
  icon?: string;
};

/** The yearly event's add-on: available behind a feature flag, enabled by the citizen. */
export function useGaldrum() {
  const dispatch = useAppDispatch();
  const flag = (useFeatures()['cvt-app-galdrum'] ?? {}) as GaldrumFlag;
  const active = useAppSelector(({ galdrum }) => galdrum.active);
  const enabled = flag.enabled === true;
  return {
    galdrumEmbedClient: flag.client || config.GALDRUM_CLIENT,
    galdrumEmbedUrl: flag.url || config.GALDRUM_URL,
    galdrumNocturneEmbedUrl: flag.nocturneUrl || `${config.GALDRUM_URL}?nocturne=true`,
    galdrumEmbedTitle: flag.title || 'Galdrum',
    galdrumEmbedIcon: flag.icon || 'calendar-check',
    isGaldrumFeatureEnabled: enabled,
    isGaldrumActivationEnabled: enabled && flag.allowActivation === true,
    isGaldrumAddonActive: enabled && active,
    activateGaldrumAddon: () => dispatch(galdrumSlice.actions.activate()),
    resetGaldrumAddon: () => {
      dispatch(galdrumSlice.actions.reset());
      dispatch(notificationSettingsSlice.actions.resetAllEmbedNotifications());
    },
  };
}
