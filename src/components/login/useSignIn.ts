import { useEffect, useState } from 'react';

import { useTranslation } from '@/i18n';
import { useToast } from '@/kit/toast';
import { subscribeToAppState } from '@/platform/appState';
import { AppLogger } from '@/platform/log';
import { type LoginMethod, Promises, useUser } from '@/store';

export type SignInEvents = {
  /** Awaited as part of the attempt, which fails if this rejects. */
  onSuccess?: () => unknown;
  /** Called with false when an attempt starts or succeeds, and with true when it fails. Without it, a toast says so. */
  onError?: (hasFailed: boolean) => void;
};

/**
 * Only the latest attempt shows as pending, until any of them ends: one that another has replaced may never end, and a
 * pending button takes no presses.
 */
let forgetLatest = () => {};

/** Of the last attempt. */
let failureToast = '';

/** Signs the citizen in, and tracks which method is pending. */
export function useSignIn() {
  const { t } = useTranslation();
  const toast = useToast();
  const { login } = useUser();
  const [busyMethod, setBusyMethod] = useState<LoginMethod>();
  const forgetBusyMethod = () => setBusyMethod(undefined);

  // Back in the app without the browser's redirect: the citizen has given up, or will go back and finish. The attempt
  // keeps waiting, but nothing is loading.
  useEffect(() => {
    if (!busyMethod) return;
    return subscribeToAppState((state) => {
      if (state === 'active' && Promises.login) setBusyMethod(undefined);
    });
  }, [busyMethod]);

  async function attempt(method: LoginMethod, { onSuccess, onError }: SignInEvents) {
    const { auth } = await login(method);
    if (!auth?.accessToken) throw new Error('Nobody has signed in');
    await onSuccess?.();
    onError?.(false);
    return true;
  }

  function signIn(method: LoginMethod, events: SignInEvents) {
    events.onError?.(false);
    toast.hide(failureToast);
    forgetLatest();
    forgetLatest = forgetBusyMethod;
    setBusyMethod(method);
    return attempt(method, events)
      .catch((error: unknown) => {
        AppLogger.error('Signing in failed:', error);
        if (events.onError) events.onError(true);
        else failureToast = toast.show(t('errorLogin.body'), { type: 'error', closeable: true });
        return false;
      })
      .finally(() => forgetLatest());
  }

  return { signIn, busyMethod, forgetBusyMethod };
}
