/*
 * Shows a naked warning with a retry button, in translated texts. It does not fetch anything
 * itself: pressing the button calls onRetry, so the caller decides what is loaded again.
 */
import { useTranslation } from '@/i18n';
import { KsUiAlert } from '@/kit/second';
import { tID } from '@/shared/testId';

/** The warning that the themes could not be loaded. */
export function ThemesAlert({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <KsUiAlert
      variant="warning"
      modHideShadow
      modNaked
      title={t('themes.errorFetching.label')}
      accessibilityLabel={t('themes.errorFetching.a11yLabel')}
      buttonProps={{
        children: t('general.retry'),
        accessibilityLabel: t('general.retry'),
        onPress: onRetry,
      }}
      {...tID('themes-fetch-error')}
    />
  );
}
