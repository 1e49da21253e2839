import { asyncThunkCreator, buildCreateSlice } from '@reduxjs/toolkit';

/** `createSlice` with support for `create.asyncThunk`. */
export const createAsyncSlice = buildCreateSlice({ creators: { asyncThunk: asyncThunkCreator } });
