import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { KeyboardAvoidingView } from '@/platform/keyboard';

import { styles } from './styles';

/** Keeps a web view clear of the notch and, on Android, of the keyboard. An iOS web view handles that itself. */
export function PageFrame({ isHidden, children }: { isHidden?: boolean; children: ReactNode }) {
  return (
    <SafeAreaView edges={['left', 'right']} aria-hidden={isHidden} style={styles.webview}>
      <KeyboardAvoidingView enabled={Platform.OS === 'android'} style={styles.webview}>
        {children}
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}
