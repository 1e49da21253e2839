import { useUser } from '@/store';

/** Changes on sign-in and sign-out, but not on a token refresh. Use it as the `key` of components that hold a token. */
export function useCitizenKey() {
  const { isLoggedIn, person } = useUser();
  return isLoggedIn ? `citizen ${person?.registration?.id}` : 'nobody';
}
