import type { EventsRouteParams } from '@/routes/params/events';

import type { Screens } from '../Stack';
import { standIn } from '../StandIn';

export const eventsScreens: Screens<keyof EventsRouteParams> = {
  'events-overview': { getComponent: standIn('UiT in uw buurt') },
  'events-detail': { getComponent: standIn('Evenement') },
  'events-preferences': { getComponent: standIn('Voorkeuren voor evenementen') },
};
