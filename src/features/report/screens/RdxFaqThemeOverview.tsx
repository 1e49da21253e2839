import { Fragment } from 'react';
import * as v from 'valibot';

import { KsUiDivider, KsUiMenuListItem, KsUiSpacing, KsUiTitle, UnexpectedError } from '@/components';
import { type ScreenProps, useRdxFaqNavigation } from '@/routes/navigation';

import { questionSchema } from '../api';
import { ListPage } from '../components/ListPage';
import { FaqHeader } from '../components/SheetHeader';
import { useContinueRdxReport } from '../flow';

export function RdxFaqThemeOverview({ route }: ScreenProps<'rdx-faq-theme-overview'>) {
  const navigation = useRdxFaqNavigation();
  const continueReport = useContinueRdxReport();
  const header = <FaqHeader onBack={() => navigation.goBack()} onClose={continueReport} />;

  const params = v.safeParse(v.object({ title: v.string(), data: v.array(questionSchema) }), route.params);
  if (!params.success)
    return (
      <ListPage header={header}>
        <UnexpectedError />
      </ListPage>
    );
  const { title, data: questions } = params.output;

  return (
    <ListPage header={header}>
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
