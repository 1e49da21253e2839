/** Reports of what went wrong, sent only while the citizen allows it. */
export interface CrashReports {
  /** `name` groups reports whose message alone says too little. Never throws. */
  recordError(error: unknown, name?: string): void;
  /** A line that is sent along with the next report. */
  log(line: string): void;
  isCollecting(): boolean;
  setCollecting(on: boolean): void;
}
