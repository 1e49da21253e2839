import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type IconName, KsUiButton, KsUiContainer, KsUiSpacing, KsUiTitle, SpokenText } from '@/components';
import { useTranslation } from '@/i18n';
import { AddonLockedOutLarge, Wallet } from '@/illustrations';
import { useWallet } from '@/store';
import { rem, spacing, textStyles } from '@/theme';

export const LockedWalletPicture = () => (
  <View aria-hidden style={lockedStyles.picture}>
    <Wallet />
    <View style={lockedStyles.padlock}>
      <AddonLockedOutLarge />
    </View>
  </View>
);

function LockPage({
  name,
  children,
}: {
  name: 'locked' | 'lock-required' | 'unavailable';
  children?: ReactNode;
}) {
  const { t } = useTranslation('wallet');
  return (
    <KsUiContainer style={lockedStyles.page}>
      <LockedWalletPicture />
      <KsUiSpacing size="small" />
      <KsUiTitle variant="h4" accessibilityLabel={t(`overview.${name}.title.a11yLabel`)}>
        {t(`overview.${name}.title.value`)}
      </KsUiTitle>
      <SpokenText label={t(`overview.${name}.body.a11yLabel`)} style={textStyles.paragraph}>
        {t(`overview.${name}.body.value`)}
      </SpokenText>
      <KsUiSpacing size="medium" />
      {children}
    </KsUiContainer>
  );
}

const icons: Record<string, IconName | undefined> = { FaceID: 'faceid', TouchID: 'touchid' };

export function WalletLocked({ onPressUnlock }: { onPressUnlock: () => void }) {
  const { t } = useTranslation('wallet');
  const { availableBiometry } = useWallet();
  return (
    <LockPage name="locked">
      <KsUiButton
        variant="secondary"
        modBlock
        modLarge
        icon={icons[availableBiometry]}
        onPress={onPressUnlock}
      >
        {t('overview.locked.button.value')}
      </KsUiButton>
    </LockPage>
  );
}

export function WalletLockRequired({ onPressOpenSettings }: { onPressOpenSettings: () => void }) {
  const { t } = useTranslation('wallet');
  return (
    <LockPage name="lock-required">
      <KsUiButton modBlock modLarge onPress={onPressOpenSettings}>
        {t('overview.lock-required.button.value')}
      </KsUiButton>
    </LockPage>
  );
}

export const WalletUnavailable = () => <LockPage name="unavailable" />;

const lockedStyles = StyleSheet.create({
  page: { padding: spacing['ks-spacing-small'] },
  picture: { alignSelf: 'flex-start' },
  padlock: { position: 'absolute', top: 0, right: -rem(2.4) },
});
