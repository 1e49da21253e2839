import { useEffect, useEffectEvent, useRef } from 'react';

import { KsUiLoginModal, type KsUiLoginModalHandle, KsUiSpacing, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { UnAuthorized } from '@/illustrations';
import { Text } from '@/platform/text';
import { useOnboardingNavigation } from '@/routes/navigation';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';
import { textStyles } from '@/theme';

import { ButtonPair } from '../components/ButtonPair';
import { Page } from '../components/Page';
import { PageButton } from '../components/PageButton';

/** Follows a failed sign-in on the first-use slides. */
export function Unauthorized() {
  const { t } = useTranslation();
  const navigation = useOnboardingNavigation();
  const isLandscape = useIsLandscape();
  const { isLoggedIn } = useUser();
  const signIn = useRef<KsUiLoginModalHandle>(null);
  useAnnounce(t('errorLogin.title'));

  // Not the sheet's `onSuccess`: the citizen can also finish an earlier attempt, whose page is still open.
  const goOn = useEffectEvent(() => navigation.navigate('address-check-entry'));
  useEffect(() => {
    if (isLoggedIn) goOn();
  }, [isLoggedIn]);

  return (
    <Page
      footer={
        <ButtonPair isRow={isLandscape}>
          <PageButton
            accessibilityLabel={t('errorLogin.button.a11yLabel')}
            onPress={() => signIn.current?.showModal()}
            {...tID('unauthorized.login')}
          >
            {t('errorLogin.button.label')}
          </PageButton>
          <PageButton
            variant="secondary"
            modNarrow
            accessibilityLabel={t('errorLogin.skipButton.a11yLabel')}
            onPress={() => navigation.navigate('collect-user-data')}
            {...tID('unauthorized.skip')}
          >
            {t('errorLogin.skipButton.label')}
          </PageButton>
        </ButtonPair>
      }
    >
      <UnAuthorized {...(isLandscape && { width: 141, height: 126 })} />
      <KsUiSpacing size="medium" />
      <KsUiTitle variant="h4" {...tID('unauthorized')}>
        {t('errorLogin.title')}
      </KsUiTitle>
      <Text style={textStyles.paragraph} {...tID('unauthorized.body')}>
        {t('errorLogin.body')}
      </Text>
      {/* The page already says that it failed. */}
      <KsUiLoginModal ref={signIn} onError={() => {}} {...tID('unauthorized')} />
    </Page>
  );
}
