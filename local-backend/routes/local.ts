/*
 * Shows the logged requests and lets the caller read, change or reset the settings. Raw bytes are
 * left out of the log and replaced by their length, and each change answers with the settings that
 * result.
 */
import { sentRequests } from '../requestLog.ts';
import { routes } from '../routing.ts';
import { changeSettings, settings } from '../settings.ts';
import { resetBackend } from '../state.ts';

/** For the person or test that controls the backend, not for the app. */
export const control = routes({
  'GET /local/requests': () =>
    sentRequests.map(({ bytes, files, ...request }) => ({
      ...request,
      size: bytes.length,
      files: files.map(({ bytes, ...file }) => ({ ...file, size: bytes.length })),
    })),
  'GET /local/settings': () => settings,
  'POST /local/settings': ({ body }) => {
    changeSettings(body);
    return settings;
  },
  'DELETE /local/settings': () => {
    resetBackend();
    return settings;
  },
});
