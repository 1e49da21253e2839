import { useGetAppointmentsRedirectQuery, useGetReportsRedirectQuery } from '@/components';
import { isFeatureEnabled } from '@/config';
import { FeatureFlags } from '@/shared/enums';

import type { Redirect, Redirects } from './shortcutList';

type Query = { data?: string | null; isUninitialized: boolean; isLoading: boolean; isError: boolean };

const toRedirect = ({ data, isUninitialized, isLoading, isError }: Query): Redirect => ({
  isActive: !isUninitialized && !isLoading && !isError,
  url: data ?? undefined,
});

/** Whether the tenant takes appointments and reports, and their external URLs if not in the app. */
export function useTenantConfig(): Redirects {
  const appointments = useGetAppointmentsRedirectQuery(undefined, {
    skip: !isFeatureEnabled(FeatureFlags.APPOINTMENT),
  });
  const reports = useGetReportsRedirectQuery(undefined, { skip: !isFeatureEnabled(FeatureFlags.REPORT) });
  return { appointments: toRedirect(appointments), reports: toRedirect(reports) };
}
