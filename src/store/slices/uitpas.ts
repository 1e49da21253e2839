import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { UitPasCard, UitPasRecord } from '@/shared/records/wallet';

type UitPasState = {
  cards: UitPasCard[];
  points: number;
  info: string;
  /** Milliseconds since the epoch. */
  lastUpdated?: number;
  cardHolder: string;
};

const initialState: UitPasState = { cards: [], points: 0, info: '', cardHolder: '' };

/** The leisure pass as last fetched, so that it also shows offline. */
export const uitpasSlice = createSlice({
  name: 'uitpas',
  initialState,
  reducers: {
    add: {
      prepare: (payload: UitPasRecord, fetchedAt = Date.now()) => ({ payload, meta: { fetchedAt } }),
      reducer(state, { payload, meta }: PayloadAction<UitPasRecord, string, { fetchedAt: number }>) {
        if (payload.cards) state.cards = payload.cards;
        if (typeof payload.points === 'number') state.points = payload.points;
        if (payload.cardHolder) state.cardHolder = payload.cardHolder;
        state.lastUpdated = meta.fetchedAt;
      },
    },
    remove: (state) => ({ ...initialState, info: state.info }),
  },
});
