import { useTranslation } from '@/i18n';
import { OfflineNotice, type OfflineNoticeProps } from '@/kit/offlineNotice/OfflineNotice';
import { useConnectionContext } from '@/shared/connection';

type Props = Pick<OfflineNoticeProps, 'modNoTopSpacing' | 'modNoBottomSpacing' | 'style' | 'testID'>;

/** The notice at the top of a page; renders only while offline. */
export function OfflineTile(props: Props) {
  const { t } = useTranslation();
  return (
    <OfflineNotice
      {...props}
      offline={useConnectionContext().offline}
      title={t('offlineTile.title.value')}
      subtitle={t('offlineTile.subTitle')}
      accessibilityLabel={t('offlineTile.title.a11yLabel')}
    />
  );
}
