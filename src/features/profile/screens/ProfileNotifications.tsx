import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { KsUiContainer, KsUiOffline, KsUiSpacing, SpokenText } from '@/components';
import { NotificationControls } from '@/features/onboarding';
import { useTranslation } from '@/i18n';
import { type ScreenProps, useProfileNavigation } from '@/routes/navigation';
import { isBottomTabName } from '@/routes/navigators';
import { tID } from '@/shared/testId';
import { colors, colorsContrast, rem, spacing, textStyles } from '@/theme';

import { Panel, SettingsPage } from '../components/SettingsPage';

export function ProfileNotifications({ route }: ScreenProps<'profile-notifications'>) {
  const { t } = useTranslation('profile');
  const { left, right } = useSafeAreaInsets();
  useReturnToTab(route.params?.backToTab);
  return (
    <SettingsPage
      title={t('notifications.title.value')}
      titleAccessibilityLabel={t('notifications.title.a11yLabel')}
      {...tID('profile.notifications')}
    >
      <View style={[styles.band, { paddingLeft: left, paddingRight: right }]}>
        <KsUiContainer>
          <SpokenText
            label={t('notifications.subtitle.a11yLabel')}
            style={[textStyles.body, textStyles.fontRegular, styles.subtitle]}
            {...tID('profile.notifications.header.subtitle')}
          >
            {t('notifications.subtitle.value')}
          </SpokenText>
        </KsUiContainer>
      </View>
      <KsUiOffline />
      <Panel isList>
        <KsUiSpacing size="small" />
        <NotificationControls />
      </Panel>
    </SettingsPage>
  );
}

/** Going back returns to the tab that opened the screen. A link can put any route name in `tab`. */
function useReturnToTab(tab?: string) {
  const { addListener, navigate } = useProfileNavigation();
  useEffect(() => {
    if (!tab || !isBottomTabName(tab)) return undefined;
    return addListener('beforeRemove', ({ data: { action } }) => {
      // The end of a session closes the screen too: navigating would then close it again, without end.
      if (action.type === 'GO_BACK' || action.type === 'POP') navigate(tab);
    });
  }, [tab, addListener, navigate]);
}

const styles = StyleSheet.create({
  band: { marginTop: -rem(2), paddingBottom: rem(3), backgroundColor: colors['ks-accent-color'] },
  subtitle: { paddingHorizontal: spacing['ks-spacing-small'], color: colorsContrast.primary },
});
