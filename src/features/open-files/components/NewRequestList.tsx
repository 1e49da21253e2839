import type { ComponentProps } from 'react';

import { EmptyPage, KsUiContainer, KsUiMenuList, useAnnounce } from '@/components';
import { useTranslation } from '@/i18n';
import { Requests } from '@/illustrations';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';
import { spacing } from '@/theme';

import { Loading, SignInAlert, Warning } from './notices';

type Props = {
  /** Both are about the first load: a cached list stays in view. */
  isLoading: boolean;
  isError: boolean;
  listItems: NonNullable<ComponentProps<typeof KsUiMenuList>['menuItems']>;
  clearFilter: () => void;
  themeName?: string;
};

export function NewRequestList({ isLoading, isError, listItems, ...empty }: Props) {
  const { t } = useTranslation('openFiles');
  const { isLoggedIn } = useUser();
  const id = tID('open-files.new-request-list');

  if (!isLoggedIn) return <SignInAlert />;
  if (isLoading) return <Loading message={t('newRequest.loading.value')} />;
  if (isError) {
    return (
      <Warning
        title={t('newRequest.fetchRequestsFailed.value')}
        accessibilityLabel={t('newRequest.fetchRequestsFailed.a11yLabel')}
        {...id}
      />
    );
  }
  if (listItems.length === 0) return <NoRequests {...empty} />;
  return (
    <KsUiContainer style={{ paddingHorizontal: spacing['ks-spacing-small'] }}>
      <KsUiMenuList menuItems={listItems} {...id} />
    </KsUiContainer>
  );
}

function NoRequests({ clearFilter, themeName: theme }: Pick<Props, 'clearFilter' | 'themeName'>) {
  const { t } = useTranslation('openFiles');
  const title = theme ? t('newRequest.noItemsTheme.value', { theme }) : t('newRequest.noItems.value');
  useAnnounce(title);
  return (
    <EmptyPage
      illustration={<Requests />}
      title={title}
      body={t('newRequest.fix.value')}
      link={{ label: t('newRequest.clearFilter.value'), onPress: clearFilter }}
      {...tID('new-request.emptyState')}
    />
  );
}
