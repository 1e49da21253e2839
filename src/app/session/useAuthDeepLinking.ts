import { useEffect, useEffectEvent } from 'react';

import { useTranslation } from '@/i18n';
import { useToast } from '@/kit/toast';
import { initialLink, subscribeToLinks } from '@/platform/links';
import { createLogger } from '@/platform/log';
import { Promises } from '@/store';

const logger = createLogger('AUTH');

/** Passes the sign-in redirect to the pending sign-in. Ignores links without a `state` parameter. */
export function completeSignIn(link: string) {
  const query = new URLSearchParams(/\?([^#]*)/.exec(link)?.[1]);
  const state = query.get('state');
  if (!state) return;
  const waiting = Promises.login;
  if (!waiting) throw new Error('No sign-in is pending');
  const codes = query.getAll('code');
  if (waiting.state === state && codes.length === 1 && codes[0]) waiting.resolve({ code: codes[0], state });
  else waiting.reject(new Error('The redirect does not match the pending sign-in'));
}

export function useAuthDeepLinking() {
  const { t } = useTranslation();
  const toast = useToast();

  const handle = useEffectEvent((link: string | null) => {
    try {
      if (link) completeSignIn(link);
    } catch (error) {
      toast.show(t('unexpectedError.title'), { type: 'error' });
      logger.error('Sign-in return:', (error as Error).message);
    }
  });

  useEffect(() => {
    initialLink()
      .then(handle)
      .catch((error: unknown) => logger.error('Start link:', error));
    return subscribeToLinks(handle);
  }, []);
}
