import { useWindowDimensions } from 'react-native';

import { BulletList, EmptyPage, KsUiScrollView } from '@/components';
import { useTranslation } from '@/i18n';
import { Offline as OfflineIllustration } from '@/illustrations';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { tID } from '@/shared/testId';
import { textStyles } from '@/theme';

export function Offline({ testID }: { testID?: string }) {
  const { t } = useTranslation();
  // A tenant may make the list longer or shorter. While the app shows text keys, this is the key.
  const options = t<string[] | string>('offlineScreen.options', { returnObjects: true });
  useAnnounce(t('offlineScreen.title.a11yLabel'));
  // In landscape the message must stay in view.
  const height = Math.min(250, useWindowDimensions().height * 0.3);
  return (
    <KsUiScrollView props={tID('offline-view', { testID })}>
      <EmptyPage
        illustration={<OfflineIllustration width={height * 1.16} height={height} />}
        title={t('offlineScreen.title.value')}
      >
        <BulletList items={[options].flat()} textStyle={[textStyles['body-small'], textStyles.fontRegular]} />
      </EmptyPage>
    </KsUiScrollView>
  );
}
