import { View } from 'react-native';

import { KsUiSpacing, KsUiTitle } from '@/components';
import { isFeatureEnabled, isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { LivingLarge } from '@/illustrations';
import { Text } from '@/platform/text';
import { useOnboardingNavigation } from '@/routes/navigation';
import { FeatureFlags } from '@/shared/enums';
import { tID } from '@/shared/testId';
import { useLazyTenantAppQuery, type UserAddress } from '@/store';
import { textStyles } from '@/theme';

import { Page, pageStyles } from '../components/Page';
import { PageButton } from '../components/PageButton';
import { isAppInfo } from '../localApp';

export function OnboardingLoggedOutAddressEntry() {
  const { t } = useTranslation('onboarding');
  const navigation = useOnboardingNavigation();
  const [lookUpApp, { isFetching }] = useLazyTenantAppQuery();

  const onConfirm = async ({ postalCode }: UserAddress) => {
    const { data: appInfo, isSuccess } = await lookUpApp({ postalCode });
    if (!isSuccess) return;
    if (isKestria() && isAppInfo(appInfo)) navigation.navigate('kestrian-local-app-available', { appInfo });
    else navigation.navigate('onboarding-notifications');
  };

  return (
    <Page
      footer={
        <>
          <PageButton
            status={isFetching ? 'loading' : undefined}
            accessibilityLabel={t('addressCheck.button.add.a11yLabel')}
            onPress={() => !isFetching && navigation.navigate('change-address', { onConfirm })}
            {...tID('onboarding-address-check-no-login-add')}
          >
            {t('addressCheck.button.add.title')}
          </PageButton>
          <PageButton
            variant="naked"
            modNakedAction
            accessibilityLabel={t('addressCheck.button.continueWithout.a11yLabel')}
            onPress={() => navigation.navigate('onboarding-notifications')}
            {...tID('onboarding-address-check-no-login-continue-without-change')}
          >
            {t('addressCheck.button.continueWithout.title')}
          </PageButton>
        </>
      }
    >
      <KsUiTitle
        accessibilityLabel={t('addressCheck.entry.header.a11yLabel')}
        {...tID('onboarding-address-check-no-login')}
      >
        {t('addressCheck.entry.header.title')}
      </KsUiTitle>
      <View style={pageStyles.centered}>
        <LivingLarge />
      </View>
      <KsUiSpacing size="medium" />
      <Text style={textStyles.paragraph}>
        {t('addressCheck.body.title')}
        {isFeatureEnabled(FeatureFlags.RECYCLE) && t('addressCheck.bodyRecycle.title')}
      </Text>
    </Page>
  );
}
