import { navigationRef } from '@/routes/openRoute';
import { apiSlice, store } from '@/store';

declare global {
  interface Window {
    /** Opens any screen from the browser's console or a browser test. */
    appNavigation: typeof navigationRef;
    /** Makes the screens that open next load their data again. */
    clearRequestCache(): void;
  }
}

window.appNavigation = navigationRef;
window.clearRequestCache = () => void store.dispatch(apiSlice.util.resetApiState());
