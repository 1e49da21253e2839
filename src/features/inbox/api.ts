import * as v from 'valibot';

import { listOf } from '@/shared/responseSchema';
import { apiSlice } from '@/store';

import { listedNotification, singleNotification } from './records';

type ById = { notificationId: string };

const pathOf = ({ notificationId }: ById) => `/notifications/${encodeURIComponent(notificationId)}`;

export const inboxApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getInbox: build.query({
      query: (_: void) => '/notifications',
      responseSchema: listOf(listedNotification),
    }),
    getInboxCount: build.query({
      query: (_: void) => '/notifications/count',
      responseSchema: v.object({ count: v.number() }),
    }),
    getNotification: build.query({ query: pathOf, responseSchema: singleNotification }),
    /** Always lowers the count: call it for unread notifications only. */
    markNotificationAsRead: build.mutation<unknown, ById>({
      query: (arg) => ({ url: `${pathOf(arg)}/read`, method: 'POST', responseHandler: 'text' }),
      onQueryStarted({ notificationId }, { dispatch, getState, queryFulfilled }) {
        const startedAt = Date.now();
        const patches = [
          dispatch(
            inboxApi.util.updateQueryData('getInbox', undefined, (list) => {
              const notification = list.find(({ id }) => id === notificationId);
              if (notification) notification.isRead = true;
            }),
          ),
          dispatch(
            inboxApi.util.updateQueryData('getInboxCount', undefined, (unread) => {
              unread.count = Math.max(0, unread.count - 1);
            }),
          ),
        ];
        /** A response that arrived meanwhile has replaced the patch, and may predate the mark. */
        async function refetchIfReplaced(name: 'getInbox' | 'getInboxCount') {
          await dispatch(inboxApi.util.getRunningQueryThunk(name, undefined));
          const { fulfilledTimeStamp = 0 } = inboxApi.endpoints[name].select()(getState());
          if (fulfilledTimeStamp > startedAt)
            await dispatch(inboxApi.util.prefetch(name, undefined, { force: true }));
        }
        queryFulfilled.then(
          () => Promise.all([refetchIfReplaced('getInbox'), refetchIfReplaced('getInboxCount')]),
          () => patches.forEach(({ undo }) => undo()),
        );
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
