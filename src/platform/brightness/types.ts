/** The screen's brightness. Calls take effect in the order in which they are made; a failure is logged. */
export interface Brightness {
  setFullBrightness(): void;
  /** Goes back to the brightness from before `setFullBrightness`. */
  restoreBrightness(): void;
}
