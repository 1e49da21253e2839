import { hyphen, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { type ScreenProps, useOnboardingNavigation } from '@/routes/navigation';
import { tID } from '@/shared/testId';
import { textStyles } from '@/theme';

import { LocalAppBlock } from '../components/LocalAppBlock';
import { Page } from '../components/Page';
import { PageButton } from '../components/PageButton';
import { isAppInfo } from '../localApp';

export function OnboardingLocalAppAvailable({ route }: ScreenProps<'kestrian-local-app-available'>) {
  const { t } = useTranslation('onboarding');
  const navigation = useOnboardingNavigation();
  const appInfo = route.params?.appInfo;
  return (
    <Page
      footer={
        <PageButton
          accessibilityLabel={t('addressCheck.localAppAvailable.button.next.a11yLabel')}
          onPress={() => navigation.navigate('onboarding-notifications')}
          {...tID('onboarding-kestrian-address-check-local-app-available.next')}
        >
          {t('addressCheck.localAppAvailable.button.next.title')}
        </PageButton>
      }
    >
      <KsUiTitle
        accessibilityLabel={t('addressCheck.localAppAvailable.header.a11yLabel')}
        {...tID('onboarding-kestrian-address-check-local-app-available')}
      >
        {t('addressCheck.localAppAvailable.header.title')}
      </KsUiTitle>
      {isAppInfo(appInfo) && (
        <>
          <Text style={textStyles.paragraph}>
            {hyphen(
              t('addressCheck.localAppAvailable.body.title', { name: appInfo.tenantName || appInfo.name }),
              16,
            )}
          </Text>
          <LocalAppBlock appInfo={appInfo} />
        </>
      )}
    </Page>
  );
}
