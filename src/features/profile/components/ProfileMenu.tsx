/*
 * Lists the entries of the profile in groups, from the address down to the version. Rows lead to a
 * screen of the app or to a page outside it, and some depend on the device, the configuration or
 * the user's state. The hooks run on each render and their results decide which rows exist;
 * MenuGroup leaves out the ones that turn out false.
 */
import { StyleSheet, View } from 'react-native';

import config, { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { useProfileNavigation } from '@/routes/navigation';
import { tID } from '@/shared/testId';
import { useApp, useWallet } from '@/store';
import { spacing } from '@/theme';

import { openAccessibilityStatement, openFaq, openPrivacyPolicy } from '../outsidePages';
import { useAppointmentsEntry } from '../useAppointmentsEntry';
import { useCheckTenantApp } from '../useCheckTenantApp';
import { LocalApp } from './LocalApp';
import { MenuGroup, MenuRow } from './Menu';
import { VersionLine } from './VersionLine';

/**
 * Each name is also the start of a translation key, so a new entry needs a title.value and a
 * title.a11yLabel in the profile namespace.
 */
type Entry =
  | 'address'
  | 'appointments'
  | 'attests'
  | 'openFiles'
  | 'notifications'
  | 'connections'
  | 'biometrics'
  | 'improveApp'
  | 'faq'
  | 'accessibilityStatement'
  | 'privacy';

/**
 * Shared by the rows that open a page outside the app. The const assertion keeps 'link' a literal
 * type, where a plain string would be too wide for a role.
 */
const outside = { external: true, accessibilityRole: 'link' } as const;

export function ProfileMenu() {
  const { t } = useTranslation('profile');
  const { navigate } = useProfileNavigation();
  const { debug } = useApp();
  // The biometrics row needs both: a device that offers biometrics and a completed first use.
  const { isBiometricsAvailable, hasCompletedFirstUse } = useWallet();
  const { localApp } = useCheckTenantApp();
  // Holds the props for the appointments row, or a falsy value that hides it.
  const appointments = useAppointmentsEntry();
  const back = { backLabel: t('backLabel') };
  // The id differs from the name only where the test ID has to: entry('faq') gives profile.faq,
  // while entry('improveApp', 'collect-user-data') takes its texts from improveApp.title and gives
  // profile.collect-user-data.
  const entry = (name: Entry, id: string = name) => ({
    title: t(`${name}.title.value`),
    accessibilityLabel: t(`${name}.title.a11yLabel`),
    ...tID(`profile.${id}`),
  });

  return (
    <View style={styles.menu}>
      <MenuGroup>
        <MenuRow {...entry('address')} onPress={() => navigate('profile-address', back)} />
      </MenuGroup>
      <MenuGroup>
        {appointments && <MenuRow {...entry('appointments')} {...appointments} />}
        <MenuRow {...entry('attests')} onPress={() => navigate('attest-overview')} />
        <MenuRow {...entry('openFiles')} onPress={() => navigate('open-files-overview')} />
      </MenuGroup>
      <MenuGroup>
        <MenuRow {...entry('notifications')} onPress={() => navigate('profile-notifications', back)} />
        <MenuRow {...entry('connections')} onPress={() => navigate('profile-connections', back)} />
      </MenuGroup>
      <MenuGroup>
        {isBiometricsAvailable && hasCompletedFirstUse && (
          <MenuRow
            {...entry('biometrics')}
            subtitle={t('biometrics.subtitle.value')}
            accessibilityLabelSubtitle={t('biometrics.subtitle.a11yLabel')}
            onPress={() => navigate('profile-biometrics', back)}
          />
        )}
        <MenuRow
          {...entry('improveApp', 'collect-user-data')}
          onPress={() => navigate('profile-collect-user-data', back)}
        />
      </MenuGroup>
      {isKestria() && <LocalApp appInfo={localApp} {...tID('profile')} />}
      <MenuGroup>
        <MenuRow {...entry('faq')} {...outside} onPress={openFaq} />
        <MenuRow {...entry('accessibilityStatement')} {...outside} onPress={openAccessibilityStatement} />
        {!!config.privacyPolicy && <MenuRow {...entry('privacy')} {...outside} onPress={openPrivacyPolicy} />}
        {debug.enabled && (
          <MenuRow
            title="🚧 Debug Screen 🚧"
            accessibilityLabel="Debug Screen"
            onPress={() => navigate('debug')}
          />
        )}
        <VersionLine />
      </MenuGroup>
    </View>
  );
}

const styles = StyleSheet.create({ menu: { gap: spacing['ks-spacing-xsmall'] } });
