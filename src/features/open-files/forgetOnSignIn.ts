import { listenerMiddleware, login, type RootState } from '@/store';

import { forgetDossiersOfOthers, selectOwner } from './storedDossiers';

listenerMiddleware.startListening({
  actionCreator: login.fulfilled,
  effect: (_, { getState }) => {
    // A failed sign-in fulfils too, and leaves nobody signed in.
    const owner = selectOwner(getState() as RootState);
    if (owner !== undefined) forgetDossiersOfOthers(owner);
  },
});
