import { EventsDetail } from '@/features/events/screens/EventsDetail';
import { EventsOverview } from '@/features/events/screens/EventsOverview';
import { ShowAllEventsPreferences } from '@/features/events/screens/ShowAllEventsPreferences';
import type { EventsRouteParams } from '@/routes/params/events';

import type { Screens } from '../Stack';

export const eventsScreens: Screens<keyof EventsRouteParams> = {
  'events-overview': { getComponent: () => EventsOverview },
  'events-detail': { getComponent: () => EventsDetail },
  'events-preferences': { getComponent: () => ShowAllEventsPreferences },
};
