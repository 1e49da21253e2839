import { useTranslation } from '@/i18n';
import { useAnnounce } from '@/shared/hooks/useAnnounce';

import { ErrorScreen } from './ErrorScreen';

/** The error screen with its usual texts, announced to screen readers. Without `onRetry` it has no button. */
export function UnexpectedError({ onRetry }: { onRetry?: () => unknown }) {
  const { t } = useTranslation();
  useAnnounce(t('unexpectedError.title'));
  return (
    <ErrorScreen
      title={t('unexpectedError.title')}
      subTitle={t('unexpectedError.subTitle')}
      ctaLabel={t('unexpectedError.cta.value')}
      ctaA11yLabel={t('unexpectedError.cta.a11yLabel')}
      callback={onRetry && (() => void onRetry())}
    />
  );
}
