import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { KsUiAlert } from '@/kit/second';
import { useAppNavigation } from '@/routes/navigation';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, spacing } from '@/theme';

type Props = {
  title: string;
  accessibilityLabel: string;
  onPressClose: () => void;
  onOpenNotificationsCallback?: () => void;
};

/** Invites the citizen to switch notifications on, and links to their settings in the profile. */
export function NotificationsIncentiveToast({ onOpenNotificationsCallback, ...alert }: Props) {
  const { t } = useTranslation('notifications');
  const navigation = useAppNavigation();
  const openSettings = () => {
    navigation.navigate('profile-notifications');
    onOpenNotificationsCallback?.();
  };
  return (
    <View style={styles.frame} {...tID('notifications-incentive-toast')}>
      <KsUiAlert
        {...alert}
        variant="success"
        modHideShadow
        iconProps={{ name: 'hand-hint', color: colors['ks-text-color'] }}
        linkProps={{
          children: t('incentiveToast.link.value'),
          accessibilityLabel: t('incentiveToast.link.a11yLabel'),
          accessibilityRole: 'button',
          onPress: openSettings,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { padding: spacing['ks-spacing-small'], backgroundColor: colorsRaw['ks-white'] },
});
