import type { EventsRouteParams } from '@/routes/params/events';

import type { Samples } from './types.ts';

export const events: Samples<keyof EventsRouteParams> = {};
