import * as v from 'valibot';

import type { UitPasRecord } from '@/shared/records/wallet';
import { type AppDispatch, type RootState, uitpasSlice, useAppDispatch, useAppSelector } from '@/store';

import { deleteUitPasFromDWStorage, readUitPas, saveUitPasToDWStorage } from '../storage/cardStore';
import { passSchema } from './api';
import { shownCards } from './passCards';

/** A thunk, because right after a sign-in the caller's render doesn't know the person yet. */
const addPass = (record: UitPasRecord) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { firstNames = [], lastNames = [] } = getState().user.person ?? {};
  // Without a name the slice would keep that of the previous holder.
  const pass = { ...record, cardHolder: record.cardHolder || [...firstNames, ...lastNames].join(' ') };
  saveUitPasToDWStorage(pass);
  dispatch(uitpasSlice.actions.add(pass));
};

/** A backup brings the card store to a new phone, but not the slice. */
const restorePass = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const stored = readUitPas();
  const pass = v.safeParse(passSchema, stored);
  if (getState().uitpas.cards.length > 0 || !pass.success) return;
  dispatch(uitpasSlice.actions.add(pass.output, Date.parse(String(stored?.date))));
};

/** The leisure pass. The slice holds it for its screens, the card store for its tile; a failing store throws. */
export function useUitpas() {
  const dispatch = useAppDispatch();
  const { cards, points, lastUpdated, cardHolder } = useAppSelector(({ uitpas }) => uitpas);
  return {
    cards: shownCards(cards),
    points,
    lastUpdated,
    cardHolder,
    add: (record: UitPasRecord) => dispatch(addPass(record)),
    restore: () => dispatch(restorePass()),
    remove: () => {
      deleteUitPasFromDWStorage();
      dispatch(uitpasSlice.actions.remove());
    },
  };
}
