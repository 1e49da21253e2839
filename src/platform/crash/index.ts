import type { CrashReports } from './types';

let collecting = false;

export const recordError: CrashReports['recordError'] = () => {};
export const log: CrashReports['log'] = () => {};
export const isCollecting: CrashReports['isCollecting'] = () => collecting;
export const setCollecting: CrashReports['setCollecting'] = (on) => {
  collecting = on;
};
