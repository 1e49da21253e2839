import { useEffect } from 'react';

import { setBadge } from '@/platform/notifications';
import { useUser } from '@/store';

import { useGetInboxCountQuery } from './api';

/** How many messages the citizen has not read; the app's icon shows it too. */
export function useUnreadNotifications() {
  const { isLoggedIn } = useUser();
  const { currentData, refetch } = useGetInboxCountQuery(undefined, { skip: !isLoggedIn });
  const unreadInboxCount = currentData?.count ?? 0;
  const unreadCount = unreadInboxCount;
  useEffect(() => setBadge(unreadCount), [unreadCount]);
  return { unreadInboxCount, unreadCount, refetch };
}
