import { bfaClient, ResponseError } from '../client';
import { createAsyncSlice } from '../createAsyncSlice';
import { readSettled } from '../optimistic';
import {
  type LoginMethod,
  type Session,
  type TokenResponse,
  type UserAddress,
  withDerivedFields,
} from '../person';
import { signIn } from '../signIn';

export type UserState = Session & {
  address?: UserAddress;
  canUseAddress: 'ask' | 'allowed';
  isRefreshing: boolean;
};

type WithUser = { user: UserState };
/** `renewed` is missing when the refresh got no answer or its session has ended. */
type RefreshResult = { replaces?: string; renewed?: TokenResponse };

const initialState: UserState = { canUseAddress: 'ask', isRefreshing: false };

/** A response for a session that has ended meanwhile, or been replaced, changes nothing. */
const isStillCurrent = (state: UserState, accessToken?: string) => state.auth?.accessToken === accessToken;

export const userSlice = createAsyncSlice({
  name: 'user',
  initialState,
  reducers: (create) => ({
    /** Never rejects: a sign-in that failed fulfils without tokens. */
    login: create.asyncThunk((method: LoginMethod | undefined): Promise<Session> => signIn(method), {
      fulfilled: (state, { payload }) => {
        state.oidc = payload.oidc;
        state.auth = payload.auth;
        state.person = payload.person;
        state.refreshTokenExpiresAt = payload.refreshTokenExpiresAt;
        state.isRefreshing = false;
      },
    }),
    /** Does nothing itself: the root reducer resets the session when it completes. */
    logout: create.asyncThunk(async () => {}),
    /** Renews the tokens only. Dispatch `refresh` of `../session`, which also reloads the person. */
    refresh: create.asyncThunk(
      async (_: void, { getState, rejectWithValue }) => {
        const { oidc, auth, refreshTokenExpiresAt } = (getState() as WithUser).user;
        if (!oidc?.refreshToken || !refreshTokenExpiresAt) return rejectWithValue('No refreshToken');
        if (Date.now() >= refreshTokenExpiresAt) return rejectWithValue('RefreshToken expired. Skipped.');
        const result: RefreshResult = { replaces: auth?.accessToken };
        try {
          result.renewed = await bfaClient.authorization.refresh(oidc.refreshToken);
        } catch (error) {
          // Rejecting signs out. Without an answer the next check tries again; a past session must not end this one.
          const isCurrent = isStillCurrent((getState() as WithUser).user, result.replaces);
          if (isCurrent && error instanceof ResponseError) throw error;
        }
        return result;
      },
      {
        pending: (state) => {
          state.isRefreshing = true;
        },
        fulfilled: (state, { payload: { replaces, renewed } }) => {
          if (!isStillCurrent(state, replaces)) return;
          state.isRefreshing = false;
          if (!renewed) return;
          state.oidc = renewed.tokenSet;
          state.auth = renewed.token;
        },
        rejected: (state) => {
          state.isRefreshing = false;
        },
      },
    ),
    getMe: create.asyncThunk(
      async (_: void, { getState, rejectWithValue }) => {
        const accessToken = (getState() as WithUser).user.auth?.accessToken;
        if (!accessToken) return rejectWithValue('No accesstoken');
        const me = await readSettled('ebox', () => bfaClient.users.me(accessToken));
        return { accessToken, person: withDerivedFields(me) };
      },
      {
        fulfilled: (state, { payload }) => {
          if (isStillCurrent(state, payload.accessToken)) state.person = payload.person;
        },
      },
    ),
    setAddress: create.reducer<UserAddress | undefined>((state, { payload }) => {
      state.address = payload;
    }),
    setCanUseAddress: create.reducer<UserState['canUseAddress']>((state, { payload }) => {
      state.canUseAddress = payload;
    }),
    updateEboxConsent: create.reducer<boolean>((state, { payload }) => {
      if (state.person) state.person.eboxActive = payload;
    }),
  }),
});

export const { login, logout, setAddress, setCanUseAddress, updateEboxConsent } = userSlice.actions;
