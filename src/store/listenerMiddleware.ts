import { createListenerMiddleware } from '@reduxjs/toolkit';

/** Features add their reactions to actions here; an effect runs after the state has changed. */
export const listenerMiddleware = createListenerMiddleware();
