import { createListenerMiddleware } from '@reduxjs/toolkit';

/** Features add listeners here. Effects run after the reducers. */
export const listenerMiddleware = createListenerMiddleware();
