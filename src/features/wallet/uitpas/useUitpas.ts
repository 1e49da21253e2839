import type { UitPasRecord } from '@/shared/records/wallet';
import { type AppDispatch, type RootState, uitpasSlice, useAppDispatch, useAppSelector } from '@/store';

import { deleteUitPasFromDWStorage, saveUitPasToDWStorage } from '../storage/cardStore';
import { shownCards } from './passCards';

/** A thunk, because right after a sign-in the caller's render doesn't know the person yet. */
const addPass = (record: UitPasRecord) => (dispatch: AppDispatch, getState: () => RootState) => {
  const { firstNames = [], lastNames = [] } = getState().user.person ?? {};
  // Without a name the slice would keep that of the previous holder.
  const pass = { ...record, cardHolder: record.cardHolder || [...firstNames, ...lastNames].join(' ') };
  saveUitPasToDWStorage(pass);
  dispatch(uitpasSlice.actions.add(pass));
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
    remove: () => {
      deleteUitPasFromDWStorage();
      dispatch(uitpasSlice.actions.remove());
    },
  };
}
