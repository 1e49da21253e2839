import { StyleSheet, View } from 'react-native';

import { KsUiAlert, KsUiContainer, KsUiIcon, KsUiLoader, KsUiMark, useLoginContext } from '@/components';
import { useTranslation } from '@/i18n';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { spacing } from '@/theme';

import { styles } from './styles';

export function SignInAlert() {
  const { t } = useTranslation('openFiles');
  const signIn = useLoginContext().ref;
  return (
    <KsUiContainer style={styles.padded}>
      <KsUiAlert
        title={t('alert.title')}
        accessibilityLabel={t('alert.a11yLabel')}
        buttonProps={{
          children: t('common:loginAlert.button.value'),
          accessibilityLabel: t('common:loginAlert.button.a11yLabel'),
          onPress: () => signIn.current?.showModal(),
        }}
      />
    </KsUiContainer>
  );
}

export function Warning(props: { title: string; accessibilityLabel: string; testID?: string }) {
  useAnnounce(props.accessibilityLabel, { isInLiveRegion: true });
  return (
    <KsUiContainer>
      <View role="alert" style={styles.padded}>
        <KsUiAlert variant="warning" {...props} />
      </View>
    </KsUiContainer>
  );
}

export const Loading = (props: { message: string; testID?: string }) => (
  <View style={styles.loader}>
    <KsUiLoader {...props} />
  </View>
);

/** A marked text behind a pointing hand. */
export const Hint = (props: Parameters<typeof KsUiMark>[0]) => (
  <View style={hintStyles.row}>
    <KsUiIcon name="hand-hint" size={20} />
    <KsUiMark variant="info" textFont="regular" style={hintStyles.text} {...props} />
  </View>
);

const hintStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing['ks-spacing-xsmall'] },
  text: { flex: 1 },
});
