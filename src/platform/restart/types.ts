export interface Restart {
  /** Starts the whole script again. Save first: nothing in memory survives. */
  restartApp(): void;
}
