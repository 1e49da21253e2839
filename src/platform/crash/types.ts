/** Crash and error reports, sent only with the citizen's consent. */
export interface CrashReports {
  /** `name` groups reports whose message alone says too little. Never throws. */
  recordError(error: unknown, name?: string): void;
  /** Adds a breadcrumb to the next report. */
  log(line: string): void;
  isCollecting(): boolean;
  setCollecting(on: boolean): void;
}
