import { EmptyPage } from '@/components';
import { useTranslation } from '@/i18n';
import { Requests } from '@/illustrations';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';

import { Loading, SignInAlert, Warning } from './notices';

type Props = {
  isLoading: boolean;
  isError: boolean;
  clearFilter: () => void;
  themeName?: string;
};

/** Takes the place of the rows, and tells why there are none. */
export function NoRequests({ isLoading, isError, ...empty }: Props) {
  const { t } = useTranslation('openFiles');
  const { isLoggedIn } = useUser();
  if (!isLoggedIn) return <SignInAlert />;
  if (isLoading) return <Loading message={t('newRequest.loading.value')} />;
  if (isError) {
    return (
      <Warning
        title={t('newRequest.fetchRequestsFailed.value')}
        accessibilityLabel={t('newRequest.fetchRequestsFailed.a11yLabel')}
        {...tID('open-files.new-request-list')}
      />
    );
  }
  return <NothingFound {...empty} />;
}

function NothingFound({ clearFilter, themeName: theme }: Pick<Props, 'clearFilter' | 'themeName'>) {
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
