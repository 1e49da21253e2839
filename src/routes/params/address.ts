import type { UserAddress } from '@/shared/records/address';

export type AddressRouteParams = {
  address: undefined;
  'overview-address': undefined;
  /** `onConfirm` runs after the address is stored, just before the form closes. */
  'change-address': { onConfirm?: (address: UserAddress) => void };
};
