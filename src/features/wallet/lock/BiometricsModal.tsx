import { StyleSheet, View } from 'react-native';

import { KsUiButton, KsUiModalFullScreen, KsUiTitle, SpokenText } from '@/components';
import { useTranslation } from '@/i18n';
import { spacing, textStyles } from '@/theme';

import { SheetBody, SheetFooter, WalletSheetHeader } from '../components/Sheet';
import { LockedWalletPicture } from './LockViews';

type Props = {
  isVisible: boolean;
  variant: 'unavailable' | 'settings' | 'locked';
  onBackPress: () => void;
  onLockPress: () => void;
  onSettingsPress: () => void;
  testID?: string;
};

/** Tells a citizen who already has something in the wallet that it now has a lock. */
export function BiometricsModal({
  isVisible,
  variant,
  onBackPress,
  onLockPress,
  onSettingsPress,
  testID,
}: Props) {
  const { t } = useTranslation('wallet');
  const title = t('overview.existingUserModal.title.value');
  const parts = variant === 'locked' ? (['body'] as const) : (['body', variant] as const);
  const needsSettings = variant === 'settings';
  return (
    <KsUiModalFullScreen
      visible={isVisible}
      onRequestClose={onBackPress}
      accessibilityLabel={title}
      testID={testID}
    >
      <WalletSheetHeader dismiss="close" onDismiss={onBackPress} testID={testID} />
      <SheetBody>
        <KsUiTitle variant="h4">{title}</KsUiTitle>
        <View style={styles.picture}>
          <LockedWalletPicture />
        </View>
        <SpokenText
          label={parts.map((part) => t(`overview.existingUserModal.${part}.a11yLabel`)).join(' ')}
          style={textStyles.paragraph}
        >
          {parts.map((part) => t(`overview.existingUserModal.${part}.value`)).join('')}
        </SpokenText>
        <SheetFooter>
          <KsUiButton
            modBlock
            modLarge
            onPress={needsSettings ? onSettingsPress : onLockPress}
            testID={testID}
          >
            {needsSettings ? t('overview.lock-required.button.value') : t('overview.locked.button.value')}
          </KsUiButton>
        </SheetFooter>
      </SheetBody>
    </KsUiModalFullScreen>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginBottom: spacing['ks-spacing-small'] },
});
