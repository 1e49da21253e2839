import * as v from 'valibot';

import { listOf } from '@/shared/responseSchema';
import { apiSlice, showAtOnce, useAppSelector } from '@/store';

import { listedNotification, singleNotification } from './records';

type ById = { notificationId: string };

const pathOf = ({ notificationId }: ById) => `/notifications/${encodeURIComponent(notificationId)}`;

export const inboxApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getInbox: build.query({
      query: (_: void) => '/notifications',
      responseSchema: listOf(listedNotification),
      extraOptions: { subject: 'notifications' },
    }),
    getInboxCount: build.query({
      query: (_: void) => '/notifications/count',
      responseSchema: v.object({ count: v.number() }),
      extraOptions: { subject: 'notifications' },
    }),
    // Without `subject`: a link would have to wait until earlier notifications are marked as read.
    getNotification: build.query({ query: pathOf, responseSchema: singleNotification }),
    /** Always lowers the count: call it for unread notifications only. */
    markNotificationAsRead: build.mutation<unknown, ById>({
      query: (arg) => ({ url: `${pathOf(arg)}/read`, method: 'POST', responseHandler: 'text' }),
      onQueryStarted({ notificationId }, { dispatch, queryFulfilled }) {
        showAtOnce('notifications', queryFulfilled, () => [
          dispatch(
            inboxApi.util.updateQueryData('getInbox', undefined, (list) => {
              const notification = list.find(({ id }) => id === notificationId);
              if (notification) notification.isRead = true;
            }),
          ),
          // Following the same link again starts with this response.
          dispatch(
            inboxApi.util.updateQueryData('getNotification', { notificationId }, (notification) => {
              notification.isRead = true;
            }),
          ),
          dispatch(
            inboxApi.util.updateQueryData('getInboxCount', undefined, (unread) => {
              unread.count = Math.max(0, unread.count - 1);
            }),
          ),
        ]);
      },
    }),
  }),
});

export const {
  useGetInboxQuery,
  useGetInboxCountQuery,
  useGetNotificationQuery,
  useMarkNotificationAsReadMutation,
} = inboxApi;

const selectInbox = inboxApi.endpoints.getInbox.select();

/** The notification as the list has it. */
export const useListedNotification = (id?: string) =>
  useAppSelector((state) => selectInbox(state).data?.find((candidate) => candidate.id === id));
