import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { KsUiContainer } from '@/kit/core';
import { KsUiModal } from '@/kit/second';
import type { LoginMethod } from '@/store';

import { OtherOptionsTitle } from './LoginChooser';
import { MainButtons, OtherButtons } from './MethodButtons';
import { type SignInEvents, useSignIn } from './useSignIn';

/** The signed-out state of a screen: the default sign-in method inline, the others in a sheet. */
export function LoginEmptyState(events: SignInEvents) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const [showsOthers, setShowsOthers] = useState(false);
  const { signIn, busyMethod, forgetBusyMethod } = useSignIn();

  const closeOthers = () => {
    setShowsOthers(false);
    forgetBusyMethod();
  };
  const choose = async (method: LoginMethod) => {
    await signIn(method, events);
    setShowsOthers(false);
  };

  return (
    <>
      <View style={[styles.box, { maxWidth: width - 30 }]}>
        <MainButtons busyMethod={busyMethod} onChoose={choose} onPressOthers={() => setShowsOthers(true)} />
      </View>
      <KsUiModal
        isVisible={showsOthers}
        onBackPress={closeOthers}
        accessibilityLabel={t('loginModal.otherOptions.title.a11yLabel')}
      >
        <KsUiContainer>
          <OtherOptionsTitle />
          <OtherButtons busyMethod={busyMethod} onChoose={choose} />
        </KsUiContainer>
      </KsUiModal>
    </>
  );
}

const styles = StyleSheet.create({ box: { width: '100%', alignSelf: 'center' } });
