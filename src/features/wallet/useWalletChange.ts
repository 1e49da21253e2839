import { useRef, useState } from 'react';

import { type ToastOptions, useToast } from '@/components';
import { useTranslation } from '@/i18n';
import { useWalletNavigation } from '@/routes/navigation';

import { WalletLogger } from './logger';

type Kind = 'save' | 'delete';
type Outcome = { message: string; type: ToastOptions['type'] };

/**
 * Runs a screen's save or delete, one at a time. Success returns to the overview, with the toast that the change
 * resolves to; a failure stays on the screen and shows an error. `status` is for the save button.
 */
export function useWalletChange() {
  const { t } = useTranslation('wallet');
  const navigation = useWalletNavigation();
  const toast = useToast();
  const [status, setStatus] = useState<'default' | 'loading' | 'error'>('default');
  // Stays set after a success, since the screen still takes presses while it slides away.
  const isBusy = useRef(false);
  const errorToast = useRef('');

  async function run(kind: Kind, change: () => Promise<Outcome | void>) {
    if (isBusy.current) return;
    isBusy.current = true;
    toast.hide(errorToast.current);
    if (kind === 'save') setStatus('loading');
    await change().then(
      (outcome) => {
        if (outcome) toast.show(outcome.message, { type: outcome.type });
        const leave = () => navigation.navigate('wallet', { screen: 'wallet-overview' });
        if (navigation.isFocused()) return leave();
        // A citizen who has gone elsewhere meanwhile stays there, and finds the overview when they return. Not
        // `useOnFocus`: the sheet that asked for the change has closed.
        const stop = navigation.addListener('focus', () => {
          stop();
          leave();
        });
      },
      (error: unknown) => {
        isBusy.current = false;
        WalletLogger.error(`Could not ${kind}: `, error);
        if (kind === 'save') setStatus('error');
        errorToast.current = toast.show(t(`errors.${kind}`), { type: 'error' });
      },
    );
  }

  return { status, run };
}
