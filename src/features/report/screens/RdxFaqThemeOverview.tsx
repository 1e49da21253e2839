import { Fragment } from 'react';

import { KsUiDivider, KsUiMenuListItem, KsUiSpacing, KsUiTitle } from '@/components';
import { type ScreenProps, useRdxFaqNavigation } from '@/routes/navigation';

import { ListPage } from '../components/ListPage';
import { FaqHeader } from '../components/SheetHeader';
import { useContinueRdxReport } from '../flow';

export function RdxFaqThemeOverview({ route }: ScreenProps<'rdx-faq-theme-overview'>) {
  const { title, data: questions } = route.params;
  const navigation = useRdxFaqNavigation();
  const continueReport = useContinueRdxReport();
  return (
    <ListPage header={<FaqHeader onBack={() => navigation.goBack()} onClose={continueReport} />}>
      <KsUiSpacing size="normal" />
      <KsUiTitle variant="h2" modNoSpaceBottom accessibilityLabel={title}>
        {title}
      </KsUiTitle>
      <KsUiSpacing size="normal" />
      {questions.map((question, index) => (
        <Fragment key={question.id ?? index}>
          <KsUiDivider />
          <KsUiMenuListItem
            title={question.title}
            onPress={() => navigation.navigate('rdx-faq-article', { data: question })}
          />
        </Fragment>
      ))}
    </ListPage>
  );
}
