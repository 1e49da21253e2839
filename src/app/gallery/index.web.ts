import { lazy } from 'react';

/** The component gallery, in a chunk of its own. */
export const Gallery = lazy(() => import('./Gallery'));
