import { useNavigationState } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query';
import { useEffect, useEffectEvent } from 'react';

import { type ScreenProps, useInboxNavigation } from '@/routes/navigation';
import { InboxRoutes, InboxTabs } from '@/routes/routes';
import { useOnFocus } from '@/shared/hooks/useOnFocus';
import { useUser } from '@/store';

import { useGetNotificationQuery, useListedNotification, useMarkNotificationAsReadMutation } from './api';
import { isNotFound } from './eboxApi';
import { textParam } from './textParam';

/** Opens the notification, document, dossier or feedback thread that the inbox's params name, once per link. */
export function useLinkedItem(params: ScreenProps<'inbox-overview'>['route']['params']) {
  const { navigate, setParams } = useInboxNavigation<'inbox-overview'>();
  const { isLoggedIn } = useUser();
  const id = textParam(params?.id);
  const fylerId = textParam(params?.fylerId);
  const qelmId = textParam(params?.qelmId);
  const {
    currentData: notification,
    error,
    isError,
    refetch,
  } = useGetNotificationQuery(isLoggedIn && id ? { notificationId: id } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  const listed = useListedNotification(id);
  const [markAsRead] = useMarkNotificationAsReadMutation();

  // Following the same link again gives a failed request another try.
  const retry = useEffectEvent(() => isError && refetch());
  useEffect(() => void retry(), [params]);

  // A link to the eBox page may hold the id of a document, in place of the notification that announced it.
  const isDocumentLink = Number(params?.activeTab) === InboxTabs.eBox && isError && isNotFound(error);
  const isReady = id ? !!notification || isDocumentLink : isLoggedIn && !!(fylerId || qelmId);

  useOnFocus(() => {
    if (notification?.eboxId) {
      // The letter's screen marks only the letter as read. Either response can be out of date.
      if (!notification.isRead && !listed?.isRead) void markAsRead({ notificationId: notification.id });
      navigate(InboxRoutes.eBoxDetail, { id: notification.eboxId, timestamp: notification.date });
    } else if (id && !notification) {
      navigate(InboxRoutes.eBoxDetail, { id });
    } else {
      navigate(InboxRoutes.inboxDetail, { id, fylerId, qelmId });
    }
  }, isReady);

  // The first item that opens ends the link, also when the citizen finds it in the list while the link still loads.
  const hasOpenedItem = useNavigationState(({ index }) => index > 0);
  const endLink = useEffectEvent(() => {
    if (id || fylerId || qelmId) setParams({ id: undefined, fylerId: undefined, qelmId: undefined });
  });
  useEffect(() => {
    if (hasOpenedItem) endLink();
  }, [hasOpenedItem]);
}
