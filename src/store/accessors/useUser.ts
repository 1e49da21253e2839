import { recordError } from '@/platform/crash';

import { useAppDispatch, useAppSelector } from '../hooks';
import type { LoginMethod, UserAddress } from '../person';
import { getAccessToken } from '../session';
import { login, logout, setAddress, setCanUseAddress, type UserState } from '../slices/user';
import { fetchWebviewToken } from '../webTokens';

/** The citizen's session. */
export function useUser() {
  const dispatch = useAppDispatch();
  const { auth, oidc, person, address, canUseAddress, isRefreshing } = useAppSelector(({ user }) => user);
  return {
    isLoggedIn: !!auth?.accessToken,
    auth,
    oidc,
    person,
    canUseAddress,
    isRefreshing,
    address: canUseAddress === 'allowed' ? (address ?? null) : null,
    /** The stored address, regardless of consent. */
    addressForValidation: address,
    /** Never rejects: the sign-in succeeded if the result has `auth`. */
    login: (method?: LoginMethod) => dispatch(login(method)).unwrap(),
    logout: () => dispatch(logout()),
    setAddress: (value?: UserAddress) => dispatch(setAddress(value)),
    setCanUseAddress: (value: UserState['canUseAddress']) => dispatch(setCanUseAddress(value)),
    /** The token to send, after any refresh that is due: `auth` may hold an expired one. */
    getAccessToken: () => dispatch(getAccessToken()),
    /** A single-sign-on token for the web application; undefined when signed out. */
    fetchToken: async () => {
      const accessToken = await dispatch(getAccessToken());
      if (accessToken) return fetchWebviewToken(accessToken);
      recordError(new Error('no auth.accessToken for fetchToken'));
      return undefined;
    },
  };
}
