import { useEffect, useEffectEvent, useRef } from 'react';

import { useLoginContext } from '@/components/login';
import { useTranslation } from '@/i18n';
import { useToast } from '@/kit/toast';
import { NavigationLogger } from '@/navigation';
import { currentAppState, subscribeToAppState } from '@/platform/appState';
import { useConnectionContext } from '@/shared/connection';
import {
  getMe,
  listenerMiddleware,
  refresh,
  refreshRejected,
  sessionNeeds,
  useAppDispatch,
  useUser,
} from '@/store';

import { useAuthDeepLinking } from './useAuthDeepLinking';
import { useCloseScreensOfSession } from './useCloseScreensOfSession';

const checkEvery = 10_000;

/** Refreshes the tokens before they expire, and shows a toast when the session has ended. */
export function LoginStateHandler() {
  const { t } = useTranslation();
  const toast = useToast();
  const dispatch = useAppDispatch();
  const login = useLoginContext();
  const { offline } = useConnectionContext();
  const { isLoggedIn, logout, ...session } = useUser();
  const notice = useRef('');
  useAuthDeepLinking();
  useCloseScreensOfSession();

  const showNotice = useEffectEvent(() => {
    notice.current = toast.show(t('loggedOutToast.title'), {
      type: 'success',
      icon: 'hand-hint',
      closeable: true,
      duration: 0,
      action: {
        type: 'text',
        label: t('loggedOutToast.action'),
        closeOnClick: true,
        onPress: () => login.ref.current?.showModal(),
      },
    });
  });

  const check = useEffectEvent(async () => {
    const needs = sessionNeeds(session, Date.now());
    // Offline, a refresh would fail, sign the citizen out and clear the cache.
    const mustRefresh = needs === 'refresh' && !offline;
    try {
      if (mustRefresh) await dispatch(refresh());
      if (needs !== 'sign-in') return;
      await logout();
      showNotice();
    } catch (error) {
      NavigationLogger.error('Error refreshing user', error);
    }
  });

  useEffect(() => {
    const timer = setInterval(check, checkEvery);
    return () => clearInterval(timer);
  }, []);

  // Runs on mount and on reconnect.
  useEffect(() => {
    if (!offline) void check();
  }, [offline]);

  useEffect(() => {
    const stop = listenerMiddleware.startListening({
      actionCreator: refreshRejected,
      effect: () => showNotice(),
    });
    return () => stop({ cancelActive: true });
  }, []);

  useEffect(() => {
    if (!isLoggedIn) return;
    toast.hide(notice.current);
    let leftAt = currentAppState() === 'active' ? undefined : Date.now();
    return subscribeToAppState(async (state) => {
      if (state !== 'active') {
        leftAt = leftAt ?? Date.now();
        return;
      }
      if (!leftAt) return;
      const away = Date.now() - leftAt;
      leftAt = undefined;
      if (away >= checkEvery + 1000) await check();
      await dispatch(getMe());
    });
  }, [isLoggedIn, toast, dispatch]);

  return null;
}
