import { Fragment } from 'react';

import { KsUiDivider } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiMenuListItem } from '@/kit/core';
import { openOutside } from '@/shared/openOutside';
import type { ReportCategory } from '@/shared/records/report';
import { tID } from '@/shared/testId';

import { useGetReportConfigurationQuery } from '../api';
import { externalChannel, hasChildren } from '../categories';
import { requiresSignIn } from '../contact';

type Props = {
  categories: ReportCategory[];
  /** Not called for a row that opens a web page or the dialler. */
  onChoose: (category: ReportCategory) => void;
  level: 'mainCategory' | 'subCategory';
};

export function CategoryList({ categories, onChoose, level }: Props) {
  const { t } = useTranslation('report');
  const { data: configuration } = useGetReportConfigurationQuery();
  const signInNotice = requiresSignIn(configuration) ? t('authenticationRequired') : undefined;

  return categories.map((category, index) => {
    const { kind, url } = externalChannel(category) ?? {};
    const notice = kind && t(kind === 'web' ? 'externalNotice' : 'phoneNotice');
    return (
      <Fragment key={category.id}>
        {index > 0 && <KsUiDivider />}
        <KsUiMenuListItem
          title={category.name}
          subtitle={notice ?? (hasChildren(category) ? undefined : signInNotice)}
          accessibilityLabelSubtitle={notice && level === 'subCategory' ? `- ${notice}` : undefined}
          accessibilityRole={kind === 'web' ? 'link' : 'button'}
          external={kind === 'web'}
          chevronIcon={kind === 'phone' ? 'phone-outgoing' : undefined}
          indent={0}
          onPress={() => (url ? openOutside(url) : onChoose(category))}
          {...tID(`${level}.${category.id}`)}
        />
      </Fragment>
    );
  });
}
