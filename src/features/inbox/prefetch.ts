import { listenerMiddleware, login } from '@/store';

import { inboxApi } from './api';
import { eboxApi } from './eboxApi';

const once = { subscribe: false };

listenerMiddleware.startListening({
  actionCreator: login.fulfilled,
  effect: async ({ payload }, { dispatch }) => {
    // A failed sign-in fulfils too, without tokens.
    if (!payload.auth?.accessToken) return;
    // Lets the store's own listener empty the previous session's cache first.
    await Promise.resolve();
    void dispatch(eboxApi.endpoints.eboxList.initiate(undefined, once));
    await dispatch(inboxApi.endpoints.getInboxCount.initiate(undefined, once));
    await dispatch(inboxApi.endpoints.getInbox.initiate(undefined, once));
  },
});
