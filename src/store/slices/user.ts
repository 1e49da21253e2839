import { bfaClient } from '../client';
import { createAsyncSlice } from '../createAsyncSlice';
import { type LoginMethod, type Session, type UserAddress, withDerivedFields } from '../person';
import { signIn } from '../signIn';

export type UserState = Session & {
  address?: UserAddress;
  canUseAddress: 'ask' | 'allowed';
  isRefreshing: boolean;
};

type WithUser = { user: UserState };

const initialState: UserState = { canUseAddress: 'ask', isRefreshing: false };

/** A reply for a session that has ended meanwhile, or been replaced, changes nothing. */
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
      },
    }),
    /** Has no work of its own: the store resets the session when it completes. */
    logout: create.asyncThunk(async () => {}),
    refresh: create.asyncThunk(
      async (_: void, { getState, rejectWithValue }) => {
        const { oidc, auth, refreshTokenExpiresAt } = (getState() as WithUser).user;
        if (!oidc?.refreshToken || !refreshTokenExpiresAt) return rejectWithValue('No refreshToken');
        if (Date.now() >= refreshTokenExpiresAt) return rejectWithValue('RefreshToken expired. Skipped.');
        try {
          const { tokenSet, token } = await bfaClient.authorization.refresh(oidc.refreshToken);
          const person = withDerivedFields(await bfaClient.users.me(token.accessToken));
          return { replaces: auth?.accessToken, oidc: tokenSet, auth: token, person };
        } catch (error) {
          // A failure of a session that is gone must not end the one after it.
          if (isStillCurrent((getState() as WithUser).user, auth?.accessToken)) throw error;
          return undefined;
        }
      },
      {
        pending: (state) => {
          state.isRefreshing = true;
        },
        fulfilled: (state, { payload }) => {
          state.isRefreshing = false;
          if (!payload || !isStillCurrent(state, payload.replaces)) return;
          state.oidc = payload.oidc;
          state.auth = payload.auth;
          state.person = payload.person;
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
        return { accessToken, person: withDerivedFields(await bfaClient.users.me(accessToken)) };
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
