import type { ViewInstance } from 'react-native';

/** The phone's accessibility settings. Each hook re-renders when its setting changes. */
export interface Display {
  /** The system's font scale; 1 is the default size. */
  useFontScale(): number;
  useReducedMotion(): boolean;
  useScreenReader(): boolean;
  /** Moves the screen reader's focus to this view. Does nothing on Android, which moves it itself. */
  moveScreenReader(view: ViewInstance, options?: { isSliding?: boolean }): void;
  /** Queues an announcement for the screen reader. */
  announce(text: string): void;
}
