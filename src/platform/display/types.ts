import type { View } from 'react-native';

/** How the citizen has set the phone to read and move; each hook follows a change at once. */
export interface Display {
  /** How many times larger than normal the system shows text. */
  useFontScale(): number;
  useReducedMotion(): boolean;
  useScreenReader(): boolean;
  /** Has the screen reader go on at this view. Android's reader finds its own way. */
  moveScreenReader(view: View, options?: { isSliding?: boolean }): void;
  /** Has the screen reader say this, after what it is saying now. */
  announce(text: string): void;
}
