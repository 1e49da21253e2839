import { useUser } from '@/store';

/** Changes when somebody signs in or out, but not on a token refresh. Key whatever holds a token by it. */
export function useCitizenKey() {
  const { isLoggedIn, person } = useUser();
  return isLoggedIn ? `citizen ${person?.registration?.id}` : 'nobody';
}
