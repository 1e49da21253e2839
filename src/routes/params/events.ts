import type { EventItem } from '@/shared/records/events';

export type EventsRouteParams = {
  'events-overview': undefined;
  'events-detail': { event: EventItem };
  'events-preferences': { items?: EventItem[] };
};
