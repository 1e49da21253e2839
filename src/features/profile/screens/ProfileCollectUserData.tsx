import { KsUiSwitch } from '@/components';
import { isFeatureEnabled } from '@/config';
import { ConsentExplanation } from '@/features/onboarding';
import { useTranslation } from '@/i18n';
import { FeatureFlags } from '@/shared/enums';
import { tID } from '@/shared/testId';
import { useApp } from '@/store';

import { BetweenDividers, Panel, SettingsPage } from '../components/SettingsPage';

/** A tenant without usage analytics asks only about crash reports. */
export function ProfileCollectUserData() {
  const { t } = useTranslation('profile');
  const { canCollectUserData, setCanCollectUserData } = useApp();
  const hasAnalytics = isFeatureEnabled(FeatureFlags.COLLECT_USER_DATA);
  return (
    <SettingsPage
      title={t('collectUserData.title.value')}
      titleAccessibilityLabel={t('collectUserData.title.a11yLabel')}
      {...tID('profile.collect-user-data')}
    >
      <Panel>
        <ConsentExplanation namespace="profile" />
        <BetweenDividers>
          <KsUiSwitch
            label={t(`collectUserData.switch.${hasAnalytics ? 'label' : 'alternateLabel'}`)}
            accessibilityLabel={t(`collectUserData.switch.${hasAnalytics ? 'checked' : 'alternateChecked'}`)}
            modVerticalCenter
            checked={canCollectUserData}
            onPress={() => setCanCollectUserData(!canCollectUserData)}
          />
        </BetweenDividers>
      </Panel>
    </SettingsPage>
  );
}
