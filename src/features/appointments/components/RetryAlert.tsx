import { StyleSheet } from 'react-native';

import { KsUiAlert } from '@/components';
import { useTranslation } from '@/i18n';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { spacing } from '@/theme';

type Props = { title: string; onRetry: () => unknown; testID?: string };

export function RetryAlert({ title, onRetry, testID }: Props) {
  const { t } = useTranslation('appointments');
  useAnnounce(title);
  return (
    <KsUiAlert
      variant="error"
      modHideShadow
      title={title}
      buttonProps={{
        children: t('error.retry.value'),
        accessibilityLabel: t('error.retry.a11yLabel'),
        onPress: () => onRetry(),
      }}
      wrapperStyle={styles.alert}
      testID={testID}
    />
  );
}

const styles = StyleSheet.create({ alert: { marginBottom: spacing['ks-spacing-small'] } });
