import { FeatureFlags } from '@/shared/enums';

export type Service = 'appointments' | 'reports';

/** Where citizens make an appointment or file a report. */
export type Place =
  /** The tenant doesn't offer the service, or the request is pending. */
  | { kind: 'none' }
  | { kind: 'app' }
  | { kind: 'outside'; url: string }
  /** The request failed and should be retried. */
  | { kind: 'unknown'; error: unknown };

export type Places = Record<Service, Place>;

/** The state of the request for an external URL. */
type QueryState = { data?: string | null; isLoading: boolean; error?: unknown };

const { APPOINTMENT, REPORT, REPORT_ROADS_TRAFFIC } = FeatureFlags;

const offeredWith: Record<Service, string[]> = {
  appointments: [APPOINTMENT],
  reports: [REPORT, REPORT_ROADS_TRAFFIC],
};

export function findPlace(
  service: Service,
  features: string[],
  { data, isLoading, error }: QueryState,
): Place {
  const isOffered = offeredWith[service].some((feature) => features.includes(feature));
  if (!isOffered || isLoading) return { kind: 'none' };
  if (error) return { kind: 'unknown', error };
  // Road reports are made in the app, so the choice of report type is in the app too.
  const staysInApp = service === 'reports' && features.includes(REPORT_ROADS_TRAFFIC);
  return data && !staysInApp ? { kind: 'outside', url: data } : { kind: 'app' };
}
