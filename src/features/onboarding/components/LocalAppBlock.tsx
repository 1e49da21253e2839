/*
 * Shows the icon, name and download button of a municipal app between two thin lines. Both the
 * button's action and whether it is enabled come from the localApp module, based on the same
 * appInfo. The icon stands beside the texts, or above them when the text is large.
 */
import { StyleSheet, View } from 'react-native';

import { KsUiButton, KsUiImage, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import type { TenantAppInfo } from '@/store';
import { colors, spacing } from '@/theme';

import { storeUrls, useLocalAppDownload } from '../localApp';

/** A municipality's own app, with a button to its store page. */
export function LocalAppBlock({ appInfo }: { appInfo: TenantAppInfo }) {
  const { t } = useTranslation('onboarding');
  const download = useLocalAppDownload(appInfo);
  const isTextLarge = useIsTextLarge();
  // The title and the button share this test id, so a test has to tell them apart in another way,
  // such as by role.
  const testId = tID('onboarding-kestrian-address-check-local-app-available');
  // Without a store address the button stays visible but disabled. Without an icon the bordered
  // frame stays, empty.
  return (
    <View style={[styles.block, !isTextLarge && styles.row]}>
      <View style={styles.icon}>{!!appInfo.icon && <KsUiImage source={appInfo.icon} />}</View>
      <View style={styles.texts}>
        <KsUiTitle variant="h4" modNoSpaceBottom {...testId}>
          {appInfo.name}
        </KsUiTitle>
        <KsUiButton
          variant="secondary"
          modDisabled={storeUrls(appInfo).length === 0}
          accessibilityLabel={t('addressCheck.localAppAvailable.button.download.a11yLabel')}
          onPress={download}
          {...testId}
        >
          {t('addressCheck.localAppAvailable.button.download.title')}
        </KsUiButton>
      </View>
    </View>
  );
}

const borderColor = colors['ks-skeleton-bg-color'];

/**
 * In the row, flexShrink lets a long name wrap beside the fixed icon instead of running past the
 * edge.
 */
const styles = StyleSheet.create({
  block: {
    gap: spacing['ks-spacing-small'],
    marginVertical: spacing['ks-spacing-medium'],
    paddingVertical: spacing['ks-spacing-small'],
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 64, height: 64, overflow: 'hidden', borderRadius: 13, borderWidth: 1, borderColor },
  texts: { flexShrink: 1, alignItems: 'flex-start', gap: spacing['ks-spacing-xsmall'] },
});
