import type { SportRouteParams } from '@/routes/params/sport';

import type { Samples } from './types.ts';

export const sport: Samples<keyof SportRouteParams> = {
  'sport-branch-view': { params: { id: '1', title: 'Balsporten' } },
  'sport-detail': { params: { id: '1', title: 'Voetbal' } },
  'sport-club-detail': { params: { id: '1', title: 'KFC Korvaal' } },
  'sport-location-detail': { params: { id: '1', title: 'Sporthal' } },
  'sport-domain-detail': { params: { id: '1', title: 'Sportpark' } },
};
