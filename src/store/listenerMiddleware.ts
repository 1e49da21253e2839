import { createListenerMiddleware, type UnknownAction } from '@reduxjs/toolkit';

/** Features add listeners here. Effects run after the reducers. */
export const listenerMiddleware = createListenerMiddleware();

/** Runs the effect at the first action that matches. */
export const onNext = (predicate: (action: UnknownAction) => boolean, effect: () => void) =>
  listenerMiddleware.startListening({
    predicate,
    effect: (_action, { unsubscribe }) => {
      unsubscribe();
      effect();
    },
  });
