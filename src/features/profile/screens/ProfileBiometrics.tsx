import { KsUiSwitch, SpokenText } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { useWallet } from '@/store';
import { textStyles } from '@/theme';

import { BetweenDividers, Panel, SettingsPage } from '../components/SettingsPage';
import { useLockSwitch } from '../useLockSwitch';

export function ProfileBiometrics() {
  const { t } = useTranslation('profile');
  const { availableBiometry } = useWallet();
  const { isOn, toggle, biometryTypeString } = useLockSwitch();
  const values = { biometryTypeString };
  return (
    <SettingsPage
      title={t('biometrics.title.value')}
      titleAccessibilityLabel={t('biometrics.title.a11yLabel')}
      {...tID('profile.biometrics')}
    >
      <Panel>
        <SpokenText label={t('biometrics.body.a11yLabel', values)} style={textStyles.paragraph}>
          {t('biometrics.body.value', values)}
        </SpokenText>
        <BetweenDividers>
          <KsUiSwitch
            label={t('biometrics.switch.value', values)}
            accessibilityLabel={t('biometrics.switch.checked', values)}
            subLabel={availableBiometry === 'Biometrics' ? t('biometrics.subtitle.value') : undefined}
            modVerticalCenter
            checked={isOn}
            onPress={toggle}
          />
        </BetweenDividers>
      </Panel>
    </SettingsPage>
  );
}
