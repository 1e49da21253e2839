import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useConnectionContext } from '@/shared/connection';

import { useGetContactByTenantQuery } from './api';

export type ContactsState = 'loading' | 'error' | 'data';

/** A tenant's contacts, fetched again whenever the screen gains focus or the network returns. */
export function useContacts(tenant: string) {
  const { data, isError, refetch } = useGetContactByTenantQuery({ tenant });
  const isFocused = useIsFocused();
  const { offline } = useConnectionContext();
  useEffect(() => {
    if (isFocused && !offline) void refetch();
  }, [isFocused, offline, refetch]);

  // Phone numbers and addresses stay useful without a network.
  const hasFailed = isError && !(offline && data);
  const state: ContactsState = hasFailed ? 'error' : data ? 'data' : 'loading';
  return { contacts: data ?? [], state, retry: () => void refetch() };
}
