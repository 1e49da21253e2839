import type { ReactNode } from 'react';

import { KsUiContainer, KsUiHeader, KsUiOffline, KsUiScrollView, SignedOutPage } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';

/** `list` is the text namespace and the prefix of the test ids. */
type Props = { list: 'admissions' | 'attests' };

export function OverviewHeader({ list }: Props) {
  const { t } = useTranslation(list);
  return (
    <KsUiHeader
      modColorConfig
      title={t('overview.title')}
      titleVariant="h1"
      titleAccessibilityLabel={t('overview.titleA11y')}
      {...tID(`${list}-overview`)}
    />
  );
}

export const OfflineNotice = () => (
  <KsUiContainer>
    <KsUiOffline />
  </KsUiContainer>
);

export function SignedOut({ list, illustration }: Props & { illustration: ReactNode }) {
  const { t } = useTranslation(list);
  return (
    <KsUiScrollView>
      <OverviewHeader list={list} />
      <OfflineNotice />
      <SignedOutPage
        illustration={illustration}
        title={t('overview.emptyStateLogin.header.title')}
        body={t('overview.emptyStateLogin.body.title')}
        {...tID(`${list}-overview.emptyStateLogin`)}
      />
    </KsUiScrollView>
  );
}
