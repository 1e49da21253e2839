import type { ComponentType, ReactNode } from 'react';
import type { ViewProps } from 'react-native';

/** Views that make way for the on-screen keyboard. */
export interface Keyboard {
  /** Must enclose the others. */
  KeyboardProvider: ComponentType<{ children: ReactNode }>;
  /** Gets bottom padding as far as the keyboard covers it. `enabled` defaults to true. */
  KeyboardAvoidingView: ComponentType<ViewProps & { enabled?: boolean }>;
  /** Moves up with the keyboard, and then `offset.opened` down again. */
  KeyboardStickyView: ComponentType<{ offset: { opened: number }; children: ReactNode }>;
  /** Has the keyboard's height. Put it last on a page with fields, so that the keyboard covers nothing. */
  KeyboardSpacer: ComponentType;
}
