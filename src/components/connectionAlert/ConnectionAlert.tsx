import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useTranslation } from '@/i18n';
import { KsUiAlert, KsUiContainer } from '@/kit/core';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { spacing } from '@/theme';

type Props = {
  /** Names what failed, after the title. */
  subject?: string;
  /** Adds the button "Probeer opnieuw". */
  onRetry?: () => void;
  /** Overrides the padding around the alert. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The warning that data could not be loaded. */
export function ConnectionAlert({ subject, onRetry, style, testID }: Props) {
  const { t } = useTranslation();
  const withSubject = (title: string) => (subject ? `${title} - ${subject}` : title);
  const spokenTitle = withSubject(t('badConnection.title.a11yLabel'));
  useAnnounce(spokenTitle, { isInLiveRegion: true });
  return (
    <KsUiContainer>
      <View role="alert" style={[{ padding: spacing['ks-spacing-small'] }, style]}>
        <KsUiAlert
          variant="warning"
          title={withSubject(t('badConnection.title.value'))}
          accessibilityLabel={spokenTitle}
          subtitle={t('badConnection.subTitle')}
          buttonProps={
            onRetry && {
              children: t('unexpectedError.cta.value'),
              accessibilityLabel: t('unexpectedError.cta.a11yLabel'),
              onPress: () => onRetry(),
            }
          }
          testID={testID}
        />
      </View>
    </KsUiContainer>
  );
}
