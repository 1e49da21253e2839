import type * as Service from '@sentry/react-native';

import { toError } from './toError';
import type { CrashReports } from './types';

let collecting = false;
let service: typeof Service | undefined;

function start() {
  // The bundler drops this branch, and with it the library, from builds without a DSN.
  if (process.env.EXPO_PUBLIC_CRASH_DSN) {
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- costs nothing before consent
    service = require('@sentry/react-native') as typeof Service;
    service.init({
      dsn: process.env.EXPO_PUBLIC_CRASH_DSN,
      // URLs and console output can hold personal data: keep only our own breadcrumbs.
      beforeBreadcrumb: (line) => (line.category === 'log' ? line : null),
      enableNetworkBreadcrumbs: false,
      enableAutoSessionTracking: false,
      enableAutoPerformanceTracing: false,
    });
  }
}

export const recordError: CrashReports['recordError'] = (problem, name) => {
  service?.captureException(toError(problem), name ? { fingerprint: [name], tags: { name } } : undefined);
};

export const log: CrashReports['log'] = (message) => {
  service?.addBreadcrumb({ category: 'log', message });
};

export const isCollecting: CrashReports['isCollecting'] = () => collecting;

export const setCollecting: CrashReports['setCollecting'] = (on) => {
  if (on === collecting) return;
  collecting = on;
  if (on) return start();
  void service?.close();
  service = undefined;
};
