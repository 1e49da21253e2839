import { EmptyPage, KsUiButton, KsUiSpacing, SignedOutPage } from '@/components';
import { useTranslation } from '@/i18n';
import { Addon18PlusLarge, Requests } from '@/illustrations';

import { Hint } from './notices';

type Props = { testID?: string };

export function Minor({ testID }: Props) {
  const { t } = useTranslation('openFiles');
  return (
    <EmptyPage
      illustration={<Requests />}
      badge={<Addon18PlusLarge />}
      title={t('minor.header.title')}
      body={t('minor.body.title')}
      testID={testID}
    >
      <KsUiSpacing size="medium" />
      <Hint accessibilityLabel={t('minor.mark.a11yLabel')}>{t('minor.mark.title')}</Hint>
    </EmptyPage>
  );
}

export function NoCachedFiles({ testID }: Props) {
  const { t } = useTranslation('openFiles');
  return (
    <SignedOutPage
      illustration={<Requests />}
      title={t('emptyStateNoCachedFiles.header.title')}
      body={t('emptyStateNoCachedFiles.body.title')}
      testID={testID}
    />
  );
}

export function NoOpenFiles({ onPressNew, testID }: Props & { onPressNew: () => void }) {
  const { t } = useTranslation('openFiles');
  return (
    <EmptyPage
      illustration={<Requests />}
      title={t('emptyStateNoOpenFiles.header.title')}
      body={t('emptyStateNoOpenFiles.body.title')}
      testID={testID}
    >
      <KsUiSpacing size="medium" />
      <KsUiButton
        modBlock
        modLarge
        accessibilityLabel={t('emptyStateNoOpenFiles.button.a11yLabel')}
        onPress={onPressNew}
        testID={testID}
      >
        {t('emptyStateNoOpenFiles.button.title')}
      </KsUiButton>
    </EmptyPage>
  );
}
