export type EventsRouteParams = {
  'events-overview': undefined;
  'events-detail': undefined;
  'events-preferences': undefined;
};
