import type { EventsRouteParams } from '@/routes/params/events';

import { agenda } from '../../local-backend/world/events.ts';
import type { Samples } from './types.ts';

const items = agenda().slice(0, 5);

export const events: Samples<keyof EventsRouteParams> = {
  'events-detail': { params: { event: items[0]! } },
  'events-preferences': { params: { items } },
};
