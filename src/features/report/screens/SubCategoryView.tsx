import { useLayoutEffect } from 'react';
import * as v from 'valibot';

import { askToCancel, HeaderRight, KsUiOffline, KsUiTopBarButton, UnexpectedError } from '@/components';
import { useTranslation } from '@/i18n';
import { type ScreenProps, useReportNavigation } from '@/routes/navigation';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import type { ReportCategory } from '@/shared/records/report';
import { tID } from '@/shared/testId';

import { categorySchema } from '../api';
import { hasChildren } from '../categories';
import { CategoryList } from '../components/CategoryList';
import { ListPage } from '../components/ListPage';
import { useCancel, useOpenDetail } from '../flow';
import { useReportContext } from '../ReportContext';

const paramsSchema = v.object({ category: categorySchema, categoryLevel: v.picklist(['sub', 'subsub']) });

/** The second and third level of categories. Both use this one screen, so back always leads to the main list. */
export function SubCategoryView({ route }: ScreenProps<'report-sub-category'>) {
  const params = v.safeParse(paramsSchema, route.params);
  return params.success ? <SubCategories {...params.output} /> : <UnexpectedError />;
}

function SubCategories({ category: parent, categoryLevel }: v.InferOutput<typeof paramsSchema>) {
  const { t } = useTranslation('report');
  const navigation = useReportNavigation<'report-sub-category'>();
  const { setSubCategoryId, setSubSubCategoryId } = useReportContext();
  const openDetail = useOpenDetail();
  const { cancelQuestion, onCancel } = useCancel();

  const title = parent.name || t('header.title.value');
  const { setOptions } = navigation;
  useLayoutEffect(() => setOptions({ title }), [setOptions, title]);
  useAnnounce(categoryLevel === 'subsub' && title);

  const choose = (category: ReportCategory) => {
    if (categoryLevel === 'sub') setSubCategoryId(category.id);
    setSubSubCategoryId(categoryLevel === 'sub' ? undefined : category.id);
    if (hasChildren(category)) navigation.setParams({ category, categoryLevel: 'subsub' });
    else openDetail();
  };

  return (
    <ListPage key={parent.id} header={<KsUiOffline {...tID('subCategory')} />}>
      {onCancel && (
        <HeaderRight>
          <KsUiTopBarButton
            a11yLabel={t('common:general.cancel.a11yLabel')}
            onPress={() => askToCancel(cancelQuestion, onCancel)}
          >
            {t('common:general.cancel.title')}
          </KsUiTopBarButton>
        </HeaderRight>
      )}
      <CategoryList categories={parent.subCategories ?? []} onChoose={choose} level="subCategory" />
    </ListPage>
  );
}
