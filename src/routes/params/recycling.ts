export type RecyclingRouteParams = {
  'recycling-overview': { overviewDate?: string };
  'recycling-detail': undefined;
  offline: undefined;
};
