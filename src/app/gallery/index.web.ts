import { lazy } from 'react';

/** Every component in all its states. Loads only when somebody opens it. */
export const Gallery = lazy(() => import('./Gallery'));
