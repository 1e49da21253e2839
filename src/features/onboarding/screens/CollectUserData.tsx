import { KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { tID } from '@/shared/testId';
import { useApp } from '@/store';

import { ButtonPair } from '../components/ButtonPair';
import { ConsentExplanation } from '../components/ConsentExplanation';
import { Page } from '../components/Page';
import { PageButton } from '../components/PageButton';

/** Asks for consent to crash reports and usage data, in the onboarding or later in a gate. */
export function CollectUserData({ onComplete }: { onComplete: () => void }) {
  const { t } = useTranslation('onboarding');
  const { setCanCollectUserData } = useApp();
  const isLandscape = useIsLandscape();
  const isTextLarge = useIsTextLarge();
  const testId = tID('onboarding-collect-user-data');

  const choose = (isAllowed: boolean) => {
    setCanCollectUserData(isAllowed);
    onComplete();
  };

  return (
    <Page
      isFooterPinned
      footer={
        <ButtonPair isRow={isLandscape || !isTextLarge}>
          <PageButton
            variant="secondary"
            modNarrow
            accessibilityLabel={t('collectUserData.buttonSecondary.a11yLabel')}
            onPress={() => choose(false)}
            {...testId}
          >
            {t('collectUserData.buttonSecondary.label')}
          </PageButton>
          <PageButton
            modNarrow
            accessibilityLabel={t('collectUserData.buttonPrimary.a11yLabel')}
            onPress={() => choose(true)}
            {...testId}
          >
            {t('collectUserData.buttonPrimary.label')}
          </PageButton>
        </ButtonPair>
      }
    >
      <KsUiTitle accessibilityLabel={t('collectUserData.title.a11yLabel')} {...testId}>
        {t('collectUserData.title.value')}
      </KsUiTitle>
      <ConsentExplanation namespace="onboarding" />
    </Page>
  );
}
