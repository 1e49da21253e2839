import { add, crashes } from '../simulated';
import { toError } from './toError';
import type { CrashReports } from './types';

let collecting = false;
let lines: string[] = [];

export const recordError: CrashReports['recordError'] = (problem, name) => {
  if (!collecting) return;
  add(crashes, { message: toError(problem).message, name, lines });
  lines = [];
};

export const log: CrashReports['log'] = (line) => {
  if (collecting) lines.push(line);
};

export const isCollecting: CrashReports['isCollecting'] = () => collecting;

export const setCollecting: CrashReports['setCollecting'] = (on) => {
  collecting = on;
};
