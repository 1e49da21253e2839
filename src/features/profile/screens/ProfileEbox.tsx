import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';

import { EboxLoggedIn } from '../components/EboxLoggedIn';
import { EboxLoggedOut } from '../components/EboxLoggedOut';
import { SettingsPage } from '../components/SettingsPage';

export function ProfileEbox() {
  const { t } = useTranslation('profile');
  const { isLoggedIn } = useUser();
  return (
    <SettingsPage
      title={t('eBox.title.value')}
      titleAccessibilityLabel={t('eBox.title.a11yLabel')}
      {...tID('profile-eBox')}
    >
      {isLoggedIn ? <EboxLoggedIn /> : <EboxLoggedOut />}
    </SettingsPage>
  );
}
