/** How the citizen has set the phone to read and move; each hook follows a change at once. */
export interface Display {
  /** How many times larger than normal the system shows text. */
  useFontScale(): number;
  useReducedMotion(): boolean;
  useScreenReader(): boolean;
}
