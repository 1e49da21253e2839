import { StyleSheet } from 'react-native';
import * as v from 'valibot';

import {
  KsUiButton,
  KsUiContainer,
  KsUiDivider,
  KsUiSpacing,
  KsUiTitle,
  KsUiTypography,
  UnexpectedError,
} from '@/components';
import { useTranslation } from '@/i18n';
import { type ScreenProps, useRdxFaqNavigation } from '@/routes/navigation';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { spacing } from '@/theme';

import { questionSchema } from '../api';
import { ListPage } from '../components/ListPage';
import { FaqHeader } from '../components/SheetHeader';
import { leaveFlow, useContinueRdxReport } from '../flow';

export function RdxFaqArticle({ route }: ScreenProps<'rdx-faq-article'>) {
  const { t } = useTranslation('report');
  const navigation = useRdxFaqNavigation();
  const continueReport = useContinueRdxReport();
  const isTextLarge = useIsTextLarge();
  const isLandscape = useIsLandscape();
  // Pinned buttons would leave no room for the answer.
  const buttonsScroll = isTextLarge || isLandscape;
  const header = <FaqHeader onBack={() => navigation.goBack()} />;

  const params = v.safeParse(v.object({ data: questionSchema }), route.params);
  if (!params.success)
    return (
      <ListPage header={header}>
        <UnexpectedError />
      </ListPage>
    );
  const { title, text = '' } = params.output.data;

  const button = { variant: 'secondary', modBlock: true, modLarge: true } as const;
  const buttons = (
    <>
      <KsUiDivider />
      <KsUiContainer style={[styles.buttons, buttonsScroll && styles.inPage]}>
        <KsUiButton
          {...button}
          accessibilityLabel={t('roadConditions.faqArticle.buttons.answered.a11yLabel')}
          onPress={leaveFlow}
        >
          {t('roadConditions.faqArticle.buttons.answered.value')}
        </KsUiButton>
        <KsUiButton
          {...button}
          accessibilityLabel={t('roadConditions.faqArticle.buttons.continue.a11yLabel')}
          onPress={continueReport}
        >
          {t('roadConditions.faqArticle.buttons.continue.value')}
        </KsUiButton>
      </KsUiContainer>
    </>
  );

  return (
    <ListPage header={header} footer={!buttonsScroll && buttons}>
      <KsUiSpacing size="normal" />
      <KsUiTitle variant="h2" modNoSpaceBottom accessibilityLabel={title}>
        {title}
      </KsUiTitle>
      <KsUiDivider verticalSpacing="normal" />
      <KsUiTypography source={{ html: text }} />
      <KsUiSpacing size="normal" />
      {buttonsScroll && buttons}
    </ListPage>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: spacing['ks-spacing-small'], padding: spacing['ks-spacing-small'] },
  inPage: { paddingHorizontal: 0 },
});
