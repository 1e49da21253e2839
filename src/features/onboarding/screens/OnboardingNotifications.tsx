import { View } from 'react-native';

import { KsUiDivider, KsUiSpacing, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { Notification } from '@/illustrations';
import { showAlert } from '@/platform/alert';
import { Text } from '@/platform/text';
import { useOnboardingNavigation } from '@/routes/navigation';
import { useRecyclingNotificationSettings } from '@/store';
import { textStyles } from '@/theme';

import { NotificationControls } from '../components/NotificationControls';
import { Page, pageStyles } from '../components/Page';
import { PageButton } from '../components/PageButton';

export function OnboardingNotifications() {
  const { t } = useTranslation('notifications');
  const navigation = useOnboardingNavigation();
  const { enabled, dayBefore, dayOf } = useRecyclingNotificationSettings().recyclingNotificationSettings;

  const confirmChoice = () => {
    if (enabled && !dayBefore.enabled && !dayOf.enabled) {
      showAlert(t('recycling.alert.title'), t('recycling.alert.content'), [
        { text: t('recycling.alert.button') },
      ]);
    } else {
      navigation.navigate('collect-user-data');
    }
  };

  return (
    <Page
      footer={
        <>
          <Text style={textStyles.paragraph}>{t('onboarding.changeLater.value')}</Text>
          <PageButton accessibilityLabel={t('recycling.button.confirm.a11yLabel')} onPress={confirmChoice}>
            {t('recycling.button.confirm.value')}
          </PageButton>
        </>
      }
    >
      <KsUiTitle accessibilityLabel={t('onboarding.header.a11yLabel')}>
        {t('onboarding.header.value')}
      </KsUiTitle>
      <View style={pageStyles.centered}>
        <Notification />
      </View>
      <KsUiSpacing size="small" />
      <KsUiDivider verticalSpacing="small" />
      <NotificationControls />
    </Page>
  );
}
