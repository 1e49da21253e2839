import config from '@/config';
import { FunctionalServices } from '@/shared/enums';

import { useHasConnectionQuery } from '../endpoints/cultureConnect';
import { useUser } from './useUser';

/** Whether the citizen has linked a library profile. `isFresh` refetches on every mount. */
export function useLibraryConnection({ isFresh = false } = {}) {
  const { isLoggedIn } = useUser();
  const skip = !isLoggedIn || !config.functionalServices.includes(FunctionalServices.LIBRARY);
  const { currentData, isFetching, isError, refetch } = useHasConnectionQuery(undefined, {
    skip,
    refetchOnMountOrArgChange: isFresh,
  });
  return {
    isConnected: !skip && currentData?.hasConnection === true,
    /** No response yet. */
    isLoading: isFetching && !currentData,
    isFetching,
    /** The request failed, so it is unknown whether there is a link. */
    hasFailed: isError && !currentData,
    refetch,
  };
}
