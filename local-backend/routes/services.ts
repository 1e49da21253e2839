import { routes } from '../routing.ts';
import { addSettings, settings } from '../settings.ts';

declare module '../settings.ts' {
  interface Settings {
    /** Where the tenant takes appointments and reports; without a URL the app does it. */
    outsidePages: { appointments?: string; reports?: string };
  }
}
addSettings({ outsidePages: {} });

/** External pages for services that other tenants handle in the app. */
export const outsideServices = routes({
  'GET /appointment/redirect': () => ({ fallback: settings.outsidePages.appointments }),
  'GET /report/redirect': () => ({ fallback: settings.outsidePages.reports }),
});
