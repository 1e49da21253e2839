import { StyleSheet, View } from 'react-native';

import { KsUiImage } from '@/components';
import config from '@/config';
import { device } from '@/platform/device';
import { colorsRaw, rem } from '@/theme';

/** The tenant's logo or app icon; some tenants show neither. */
export function DashboardLogo() {
  const { dashboardLogo, app } = config;
  if (!dashboardLogo) return null;
  if (dashboardLogo !== 'app-icon') return <KsUiImage source={dashboardLogo} style={styles.logo} />;
  return (
    <View style={styles.logo}>
      <View style={styles.backing} />
      <KsUiImage source={app.icon} style={[styles.logo, { borderRadius }]} />
    </View>
  );
}

const borderRadius = rem(device.system === 'ios' ? 0.7 : 0.9);

const styles = StyleSheet.create({
  logo: { width: rem(4.5), height: rem(4.5) },
  // For transparent icons. At full size it would show as a fringe through the antialiased corners.
  backing: { ...StyleSheet.absoluteFill, margin: 1, borderRadius, backgroundColor: colorsRaw['ks-white'] },
});
