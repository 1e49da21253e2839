import { useEffect } from 'react';

import { setBadge } from '@/platform/notifications';
import { useUser } from '@/store';

import { useGetInboxCountQuery } from './api';
import { useEboxListQuery } from './eboxApi';

/** The numbers of unread notifications and eBox documents. Keeps their sum on the app icon. */
export function useUnreadNotifications() {
  const { isLoggedIn } = useUser();
  const notifications = useGetInboxCountQuery(undefined, { skip: !isLoggedIn });
  const documents = useEboxListQuery(undefined, { skip: !isLoggedIn });
  const unreadInboxCount = notifications.currentData?.count ?? 0;
  const unreadEboxCount = documents.currentData?.unreadCount ?? 0;
  const unreadCount = unreadInboxCount + unreadEboxCount;
  useEffect(() => setBadge(unreadCount), [unreadCount]);
  return { unreadInboxCount, unreadEboxCount, unreadCount, refetch: notifications.refetch };
}
