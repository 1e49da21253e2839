import { navigationRef } from '@/routes/openRoute';

declare global {
  interface Window {
    /** Opens any screen from the browser's console or a browser test. */
    appNavigation: typeof navigationRef;
  }
}

window.appNavigation = navigationRef;
