import { useEffect, useEffectEvent } from 'react';

import type { UitPasRecord } from '@/shared/records/wallet';
import { useUser } from '@/store';

import { WalletLogger } from '../logger';
import { useLazyGetUitpasQuery } from './api';
import { useUitpas } from './useUitpas';

/** The pass on the phone, requested again once. It stays as it is when that fails, even with a 404. */
export function useRefreshedUitpas() {
  const pass = useUitpas();
  const { person } = useUser();
  const [getUitpas] = useLazyGetUitpasQuery();

  const store = useEffectEvent((record: UitPasRecord) => {
    try {
      pass.add(record);
    } catch (error) {
      WalletLogger.error('Error while getting the UiTPAS', error);
    }
  });

  const restore = useEffectEvent(pass.restore);
  useEffect(() => restore(), []);

  // Without cards the pass has just been removed, and storing it would bring its tile back.
  const needsHolder = !!person && !pass.cardHolder && pass.cards.length > 0;
  const fillInHolder = useEffectEvent(() =>
    store({ cards: pass.cards, points: pass.points, lastUpdated: pass.lastUpdated, info: '' }),
  );
  useEffect(() => {
    if (needsHolder) fillInHolder();
  }, [needsHolder]);

  useEffect(() => {
    let isOpen = true;
    void getUitpas().then(({ data, error }) => {
      if (isOpen && data && !error) store(data);
    });
    return () => {
      isOpen = false;
    };
  }, [getUitpas]);

  return pass;
}
