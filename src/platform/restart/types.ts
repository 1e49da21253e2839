export interface Restart {
  /** Reloads the JavaScript bundle. Save the state first: nothing in memory survives. */
  restartApp(): void;
}
