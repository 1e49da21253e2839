import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  KsUiAlert,
  KsUiContainer,
  KsUiLoginModal,
  type KsUiLoginModalHandle,
  KsUiOffline,
  KsUiScrollView,
} from '@/components';
import { useBiometrics } from '@/features/wallet';
import { useTranslation } from '@/i18n';
import { useActiveEffect } from '@/shared/hooks/useActiveEffect';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { tID } from '@/shared/testId';
import { useUser, useWallet } from '@/store';
import { spacing } from '@/theme';

import { ProfileHeader } from '../components/ProfileHeader';
import { ProfileMenu } from '../components/ProfileMenu';

export function Profile() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const loginModal = useRef<KsUiLoginModalHandle>(null);
  const [hasLoginFailed, setHasLoginFailed] = useState(false);
  const { isLoggedIn } = useUser();
  // Another screen's sign-in can succeed after one from here has failed.
  if (isLoggedIn && hasLoginFailed) setHasLoginFailed(false);
  const showLogin = () => loginModal.current?.showModal();
  useAnnounce(hasLoginFailed ? t('errorLogin.title') : undefined);

  // The citizen may have changed the phone's lock while away.
  const { checkBiometricsAvailability } = useBiometrics();
  const { setAvailableBiometry } = useWallet();
  useActiveEffect(
    () => void checkBiometricsAvailability().then((kind) => kind && setAvailableBiometry(kind)),
  );

  return (
    <>
      <KsUiScrollView contentContainerStyle={{ paddingBottom: bottom + spacing['ks-spacing-medium'] }}>
        <ProfileHeader onPressLogin={showLogin} {...tID('profile')} />
        <KsUiOffline />
        {hasLoginFailed && (
          <KsUiContainer style={styles.alert}>
            <KsUiAlert
              title={t('errorLogin.title')}
              accessibilityLabel={t('errorLogin.title')}
              subtitle={t('errorLogin.body')}
              buttonProps={{
                children: t('errorLogin.button.label'),
                accessibilityLabel: t('errorLogin.button.a11yLabel'),
                onPress: showLogin,
              }}
              {...tID('unauthorized')}
            />
          </KsUiContainer>
        )}
        <ProfileMenu />
      </KsUiScrollView>
      <KsUiLoginModal ref={loginModal} onError={setHasLoginFailed} {...tID('profile')} />
    </>
  );
}

const styles = StyleSheet.create({ alert: { padding: spacing['ks-spacing-small'] } });
