import { ErrorScreen } from '@/components';
import { useTranslation } from '@/i18n';

export function UnexpectedError({ onRetry }: { onRetry: () => unknown }) {
  const { t } = useTranslation();
  return (
    <ErrorScreen
      title={t('unexpectedError.title')}
      subTitle={t('unexpectedError.subTitle')}
      ctaLabel={t('unexpectedError.cta.value')}
      ctaA11yLabel={t('unexpectedError.cta.a11yLabel')}
      callback={() => void onRetry()}
    />
  );
}
