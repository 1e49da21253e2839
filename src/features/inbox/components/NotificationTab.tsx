import { ConnectionAlert } from '@/components';
import { useOnFocus } from '@/shared/hooks/useOnFocus';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';

import { useGetInboxQuery } from '../api';
import { typeOptionsOf } from '../filter';
import { useUnreadNotifications } from '../useUnreadNotifications';
import { InboxList, type PageProps } from './InboxList';
import { NotificationsEmpty } from './NotificationsEmpty';
import { NotificationTile } from './NotificationTile';

export function NotificationTab(page: PageProps) {
  const { isLoggedIn } = useUser();
  const { currentData, isFetching, isError, refetch } = useGetInboxQuery(undefined, { skip: !isLoggedIn });
  const { refetch: refetchCount } = useUnreadNotifications();
  const items = currentData ?? [];

  function refresh() {
    void refetch();
    void refetchCount();
  }
  useOnFocus(() => isLoggedIn && refresh());

  return (
    <InboxList
      {...page}
      items={items}
      Tile={NotificationTile}
      typeOptions={typeOptionsOf(items)}
      isFetching={isFetching}
      loader={isFetching && tID('news-overview.list')}
      onRefresh={isLoggedIn ? refresh : undefined}
      empty={
        isError ? (
          <ConnectionAlert onRetry={refresh} {...tID('notifications.error')} />
        ) : (
          <NotificationsEmpty {...tID('inbox')} />
        )
      }
    />
  );
}
