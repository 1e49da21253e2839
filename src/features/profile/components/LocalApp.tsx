/*
 * Draws a card with the icon, name and download button of a municipality's app. LocalApp decides
 * whether there is anything to offer: appInfo needs a filled entry under the current
 * device.system, or nothing is rendered. The testID of the caller is passed down to each part of
 * the card.
 */
import { StyleSheet, View } from 'react-native';

import { KsUiButton, KsUiImage } from '@/components';
import { useLocalAppDownload } from '@/features/onboarding';
import { useTranslation } from '@/i18n';
import { device } from '@/platform/device';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import type { TenantAppInfo } from '@/store';
import { colorsRaw, rem, spacing, textStyles } from '@/theme';

/** Offers the municipality's own app, if this phone's store has it. */
export const LocalApp = ({ appInfo, testID }: { appInfo?: TenantAppInfo; testID?: string }) =>
  appInfo?.[device.system] ? <Card appInfo={appInfo} testID={testID} /> : null;

/**
 * Separate from LocalApp because hooks may not be called conditionally: in here appInfo is certain
 * to exist, so the download hook can take it directly.
 */
function Card({ appInfo, testID }: { appInfo: TenantAppInfo; testID?: string }) {
  const { t } = useTranslation('profile');
  const download = useLocalAppDownload(appInfo);
  return (
    <View style={styles.card}>
      {!!appInfo.icon && (
        <KsUiImage
          source={{ uri: appInfo.icon }}
          style={styles.icon}
          {...tID('local-app.app-icon', { testID })}
        />
      )}
      <View style={styles.texts}>
        <Text style={textStyles.body} {...tID('local-app.app-name', { testID })}>
          {appInfo.name}
        </Text>
        <KsUiButton
          variant="secondary"
          accessibilityLabel={t('localApp.a11yLabel')}
          onPress={download}
          {...tID('local-app.download', { testID })}
        >
          {t('localApp.download')}
        </KsUiButton>
      </View>
    </View>
  );
}

/**
 * The texts take the width that the icon leaves, and flex-start keeps the button from stretching
 * across it.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['ks-spacing-small'],
    padding: spacing['ks-spacing-small'],
    backgroundColor: colorsRaw['ks-white'],
  },
  icon: { width: rem(6.4), height: rem(6.4), borderRadius: rem(1) },
  texts: { flex: 1, alignItems: 'flex-start', gap: spacing['ks-spacing-xxsmall'] },
});
