import { BulletList, EmptyPage, KsUiScrollView, useAnnounce } from '@/components';
import { useTranslation } from '@/i18n';
import { Offline as OfflineIllustration } from '@/illustrations';
import { tID } from '@/shared/testId';
import { textStyles } from '@/theme';

export function Offline({ testID }: { testID?: string }) {
  const { t } = useTranslation();
  useAnnounce(t('offlineScreen.title.a11yLabel'));
  return (
    <KsUiScrollView props={tID('offline-view', { testID })}>
      <EmptyPage
        illustration={<OfflineIllustration width={290} height={250} />}
        title={t('offlineScreen.title.value')}
      >
        <BulletList
          items={[t('offlineScreen.options.0'), t('offlineScreen.options.1'), t('offlineScreen.options.2')]}
          textStyle={[textStyles['body-small'], textStyles.fontRegular]}
        />
      </EmptyPage>
    </KsUiScrollView>
  );
}
