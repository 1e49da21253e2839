import { StyleSheet } from 'react-native';

import config from '@/config';
import { KsUiImage } from '@/kit/second';
import { device } from '@/platform/device';
import { colorsRaw, rem } from '@/theme';

/** The tenant's logo, or the icon of its app as it stands on the phone; some tenants want neither. */
export function DashboardLogo() {
  const { dashboardLogo, app } = config;
  if (!dashboardLogo) return null;
  const isAppIcon = dashboardLogo === 'app-icon';
  return (
    <KsUiImage
      source={isAppIcon ? app.icon : dashboardLogo}
      style={[styles.logo, isAppIcon && styles.appIcon]}
    />
  );
}

const styles = StyleSheet.create({
  logo: { width: rem(4.5), height: rem(4.5) },
  appIcon: {
    borderRadius: rem(device.system === 'ios' ? 0.7 : 0.9),
    backgroundColor: colorsRaw['ks-white'],
  },
});
