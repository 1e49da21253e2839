import { useIsFocused } from '@react-navigation/native';

import { findPlace, useErrorHandlingRedux, useGetAppointmentsRedirectQuery } from '@/components';
import config, { isFeatureEnabled, isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { useProfileNavigation } from '@/routes/navigation';
import { useConnectionContext } from '@/shared/connection';
import { EmbedServices, FeatureFlags } from '@/shared/enums';
import { useActiveEffect } from '@/shared/hooks/useActiveEffect';
import { openOutside } from '@/shared/openOutside';

type Entry = { onPress: () => unknown; accessibilityRole: 'button' | 'link' };

/** Where "Afspraken" leads: the tenant's embed, its booking page or the app's own flow. Undefined hides the entry. */
export function useAppointmentsEntry(): Entry | undefined {
  const { t } = useTranslation('profile');
  const { navigate } = useProfileNavigation();
  const { handleError } = useErrorHandlingRedux();
  const isFocused = useIsFocused();
  const { offline } = useConnectionContext();
  const redirect = useGetAppointmentsRedirectQuery(undefined, {
    skip: !isFeatureEnabled(FeatureFlags.APPOINTMENT),
  });
  useActiveEffect(() => {
    // Offline, the screen already says why something is missing.
    if (isFocused && !offline) handleError(redirect.error, 'appointments');
  }, redirect.error);

  const embed = config.embeds?.find(({ services }) => services.includes(EmbedServices.APPOINTMENT));
  if (embed) {
    const params = { url: embed.url, ssoName: embed.client, backLabel: t('backLabel') };
    return { accessibilityRole: 'button', onPress: () => navigate('webview-embed-sdk', params) };
  }
  const place = findPlace('appointments', isKestria() ? [] : config.features, redirect);
  switch (place.kind) {
    case 'outside':
      return { accessibilityRole: 'link', onPress: () => openOutside(place.url) };
    case 'app':
      return { accessibilityRole: 'button', onPress: () => navigate('appointments') };
  }
}
