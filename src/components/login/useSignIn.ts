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

  async function attempt(method: LoginMethod, { onSuccess, onError }: SignInEvents) {
    const { auth } = await login(method);
    if (!auth?.accessToken) throw new Error('Nobody has signed in');
    await onSuccess?.();
    onError?.(false);
    return true;
  }

  function signIn(method: LoginMethod, events: SignInEvents) {
    events.onError?.(false);
    setBusyMethod(method);
    return attempt(method, events)
      .catch((error: unknown) => {
        AppLogger.error('Signing in failed:', error);
        events.onError?.(true);
        return false;
      })
      .finally(() => setBusyMethod(undefined));
  }

  return { signIn, busyMethod, forgetBusyMethod: () => setBusyMethod(undefined) };
}
