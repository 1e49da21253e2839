import { useState } from 'react';

import { AppLogger } from '@/platform/log';
import { type LoginMethod, useUser } from '@/store';

export type SignInEvents = {
  /** The attempt isn't over before this has settled, and fails with it. */
  onSuccess?: () => unknown;
  /** Told false when an attempt begins and when it succeeds, true when it fails. */
  onError?: (hasFailed: boolean) => void;
};

/** Signs the citizen in, and remembers which method is on its way. */
export function useSignIn() {
  const { login } = useUser();
  const [busyMethod, setBusyMethod] = useState<LoginMethod>();

  async function signIn(method: LoginMethod, { onSuccess, onError }: SignInEvents) {
    onError?.(false);
    setBusyMethod(method);
    try {
      const { auth } = await login(method);
      if (!auth?.accessToken) throw new Error('Nobody has signed in');
      await onSuccess?.();
      onError?.(false);
      return true;
    } catch (error) {
      AppLogger.error('Signing in failed:', error);
      onError?.(true);
      return false;
    } finally {
      setBusyMethod(undefined);
    }
  }

  return { signIn, busyMethod, forgetBusyMethod: () => setBusyMethod(undefined) };
}
