import { sentRequests } from '../requestLog.ts';
import { routes } from '../routing.ts';
import { changeSettings, type Settings, settings, startAfresh } from '../settings.ts';

/** For the person or test that describes the world, not for the app. */
export const control = routes({
  'GET /local/requests': () => sentRequests,
  'GET /local/settings': () => settings,
  'POST /local/settings': ({ body }) => {
    changeSettings(body as Partial<Settings>);
    return settings;
  },
  'DELETE /local/settings': () => {
    startAfresh();
    sentRequests.length = 0;
    return settings;
  },
});
