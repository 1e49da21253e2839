import type { CollectionDetail } from '@/shared/records/recycling';

export type RecyclingRouteParams = {
  /** `overviewDate` is an ISO date or timestamp in the week to open. */
  'recycling-overview': { overviewDate?: string };
  'recycling-detail': { item: CollectionDetail };
  offline: undefined;
};
