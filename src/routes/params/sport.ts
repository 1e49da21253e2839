export type SportRouteParams = {
  'sport-overview': undefined;
  'sports-overview': undefined;
  'sport-branch-view': { title: string; id: string };
  'sport-detail': { title: string; id: string; activeTab?: number };
  'sport-clubs-overview': undefined;
  'sport-club-detail': { title: string; id: string };
  'sport-locations-overview': undefined;
  'sport-location-detail': { title: string; id: string };
  'sport-location-clubs': undefined;
  'sport-domain-detail': { title: string; id: string; activeTab?: number };
};
