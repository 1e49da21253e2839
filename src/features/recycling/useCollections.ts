import { skipToken } from '@reduxjs/toolkit/query';
import { addMonths } from 'date-fns/addMonths';
import { useEffect, useEffectEvent } from 'react';

import { formatISODate } from '@/shared/dates';
import { useNow } from '@/shared/hooks/useNow';
import { type UserAddress, useAppSelector, useUser } from '@/store';

import { isUnavailableError, type RecyclingCollection, selectResponses, useGetCollectionsQuery } from './api';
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

/** The collections from today on in another cached response, such as the calendar's week or yesterday's six months. */
export function useCachedCollections({ skip }: Pick<Options, 'skip'>) {
  const place = addressKey(useUser().address);
  const today = formatISODate(useNow());
  const isUpcoming = ({ timestamp }: RecyclingCollection) => formatISODate(timestamp) >= today;
  // Skipped while it isn't needed, because this runs at every change of the store.
  const response = useAppSelector((state) =>
    skip
      ? undefined
      : selectResponses(
          state,
          ({ fromDate, untilDate, ...address }) =>
            fromDate <= today && untilDate >= today && JSON.stringify(address) === place,
        ).findLast((collections) => collections?.some(isUpcoming)),
  );
  return response?.filter(isUpcoming) ?? [];
}
