import { routes } from '../routing.ts';
import { settings } from '../settings.ts';

/** Outside pages for what other tenants leave to the app. */
export const outsideServices = routes({
  'GET /appointment/redirect': () => ({ fallback: settings.outsidePages.appointments }),
  'GET /report/redirect': () => ({ fallback: settings.outsidePages.reports }),
});
