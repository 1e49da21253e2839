import { skipToken } from '@reduxjs/toolkit/query';
import { addMonths } from 'date-fns/addMonths';
import { useEffect, useEffectEvent } from 'react';

import { formatISODate } from '@/shared/dates';
import { useNow } from '@/shared/hooks/useNow';
import { type UserAddress, useUser } from '@/store';

import { isUnavailableError, useGetCollectionsQuery } from './api';
import type { Period } from './periods';

const addressQuery = ({ municipalityId, streetId, postalCode, number }: UserAddress) => ({
  municipalityId,
  streetId,
  postalCode,
  houseNumber: number ?? '',
});

/** Equal for addresses with the same collections. */
export const addressKey = (address: UserAddress | null) => address && JSON.stringify(addressQuery(address));

type Options = { skip?: boolean; onUnavailable?: () => void };

/** The collections at the citizen's address. They are never those of an earlier address or period. */
export function useCollections({ start, end }: Period, { skip, onUnavailable }: Options = {}) {
  const { address } = useUser();
  const { currentData, isFetching, isError, error, refetch } = useGetCollectionsQuery(
    address?.municipalityId && !skip
      ? { ...addressQuery(address), fromDate: formatISODate(start), untilDate: formatISODate(end) }
      : skipToken,
  );

  const isUnavailable = isError && isUnavailableError(error);
  const reportUnavailable = useEffectEvent(() => onUnavailable?.());
  useEffect(() => {
    if (isUnavailable) reportUnavailable();
  }, [isUnavailable]);

  return { collections: currentData, isFetching, isError, isUnavailable, refetch };
}

/** The next six months. The home tile and the reminders share this request. */
export function useUpcomingCollections(options: Options) {
  const now = useNow();
  return useCollections({ start: now, end: addMonths(now, 6) }, options);
}
