import { ErrorScreen, useAnnounce } from '@/components';
import { useTranslation } from '@/i18n';

/** Takes the place of a record that could not be loaded, or that the route's params don't name. */
export function SportError() {
  const { t } = useTranslation();
  useAnnounce(t('unexpectedError.title'));
  return <ErrorScreen title={t('unexpectedError.title')} subTitle={t('unexpectedError.subTitle')} />;
}
