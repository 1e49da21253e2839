import { add, crashes } from '../simulated';
import type { CrashReports } from './types';

let collecting = false;
let lines: string[] = [];

export const recordError: CrashReports['recordError'] = (error, name) => {
  if (!collecting) return;
  add(crashes, { message: error instanceof Error ? error.message : String(error), name, lines });
  lines = [];
};
export const log: CrashReports['log'] = (line) => {
  lines.push(line);
};
export const isCollecting: CrashReports['isCollecting'] = () => collecting;
export const setCollecting: CrashReports['setCollecting'] = (on) => {
  collecting = on;
};
