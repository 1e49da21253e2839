import { asyncThunkCreator, buildCreateSlice } from '@reduxjs/toolkit';

/** A slice that may declare asynchronous actions among its reducers. */
export const createAsyncSlice = buildCreateSlice({ creators: { asyncThunk: asyncThunkCreator } });
