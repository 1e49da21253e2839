/*
 * Shows the app's version and build number, with a hidden long press behind it. The build is
 * checked at the moment of the press, so outside a test build the gesture simply does nothing.
 */
import { StyleSheet } from 'react-native';

import { Pressable } from '@/components';
import { useTranslation } from '@/i18n';
import { device } from '@/platform/device';
import { Text } from '@/platform/text';
import { allowsDebugMode } from '@/shared/testBuild';
import { tID } from '@/shared/testId';
import { useApp } from '@/store';
import { colorsRaw, spacing, textStyles } from '@/theme';

/** In a test build, pressing it for five seconds unlocks the debug screen. */
export function VersionLine() {
  const { t } = useTranslation('profile');
  // Called only with true, so pressing again does not switch debug mode off. The Pressable stays
  // out of the accessibility tree and the tab order, which keeps the gesture from being presented
  // as a button.
  const { toggleDebugMode } = useApp();
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      hitSlop={5}
      delayLongPress={5000}
      onLongPress={() => allowsDebugMode(device.bundleId) && toggleDebugMode(true)}
      style={styles.line}
    >
      <Text style={[textStyles['body-xxsmall'], styles.text]} {...tID('profile.app-version')}>
        {`${t('version')} ${device.appVersion} (${device.buildNumber})`}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { paddingVertical: spacing['ks-spacing-small'] },
  text: { color: colorsRaw['ks-pale-sky'] },
});
