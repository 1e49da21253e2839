import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  ErrorScreen,
  type IconName,
  KsUiBadge,
  KsUiContainer,
  KsUiLoader,
  KsUiScrollView,
  KsUiTitle,
} from '@/components';
import { useTranslation } from '@/i18n';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { colorsRaw, spacing, textStyles } from '@/theme';

/** The white, scrolling page of a notification or document. */
export const DetailPage = ({ children }: { children: ReactNode }) => (
  <KsUiScrollView contentContainerStyle={detailStyles.container}>
    <KsUiContainer>{children}</KsUiContainer>
  </KsUiScrollView>
);

export function DetailLoader() {
  const { t } = useTranslation();
  return (
    <View style={detailStyles.loadingContainer}>
      <KsUiLoader message={t('general.loading')} />
    </View>
  );
}

export function DetailError({ onRetry }: { onRetry?: () => unknown }) {
  const { t } = useTranslation('inbox');
  useAnnounce(t('fetchEboxFailed.title'));
  return (
    <ErrorScreen
      title={t('fetchEboxFailed.title')}
      subTitle={t('fetchEboxFailed.subTitle')}
      ctaLabel={t('fetchEboxFailed.cta.value')}
      ctaA11yLabel={t('fetchEboxFailed.cta.a11yLabel')}
      callback={onRetry}
    />
  );
}

type BadgeTitleProps = { icon: IconName; title: string; a11yLabel?: string; testID?: string };

export const BadgeTitle = ({ icon, title, a11yLabel, testID }: BadgeTitleProps) => (
  <View style={detailStyles.badgeTitle}>
    <KsUiBadge variant="accent" size="medium" icon={icon} />
    <View style={detailStyles.badgeTitleText}>
      <KsUiTitle variant="h5" modNoSpaceBottom accessibilityLabel={a11yLabel} testID={testID}>
        {title}
      </KsUiTitle>
    </View>
  </View>
);

/** The grey text of labels and of the line under a title. */
export const introText = [
  textStyles['body-small'],
  textStyles.fontRegular,
  { color: colorsRaw['ks-pale-sky'] },
];

const backgroundColor = colorsRaw['ks-white'];

const detailStyles = StyleSheet.create({
  container: { padding: spacing['ks-spacing-small'], backgroundColor },
  loadingContainer: { flex: 1, justifyContent: 'center', backgroundColor },
  badgeTitle: { flexDirection: 'row', alignItems: 'center', gap: spacing['ks-spacing-small'] },
  badgeTitleText: { flex: 1 },
});
