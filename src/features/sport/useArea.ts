import { isKestria } from '@/config';
import { useUser } from '@/store';

/** Narrows the lists to the citizen's postal code in the regional edition. Other editions go by their tenant. */
export function useArea(): { postalCode?: string } {
  const { address } = useUser();
  return isKestria() && address ? { postalCode: address.postalCode } : {};
}
