import { skipToken } from '@reduxjs/toolkit/query';

import { useTenantAppQuery, useUser } from '@/store';

/** The app of the municipality where the citizen lives, if it has one. */
export function useCheckTenantApp() {
  const postalCode = useUser().address?.postalCode;
  const { currentData, isError } = useTenantAppQuery(postalCode ? { postalCode } : skipToken, {
    refetchOnMountOrArgChange: true,
  });
  return { localApp: (!isError && currentData) || undefined };
}
