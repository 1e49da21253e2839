import type { SportRouteParams } from '@/routes/params/sport';

import { branches, clubs } from '../../local-backend/world/sport.ts';
import type { Samples } from './types.ts';

const football = { id: 'voetbal', title: 'Voetbal' };

export const sport: Samples<keyof SportRouteParams> = {
  'sport-branch-view': {
    params: { ...football, subBranches: branches.find(({ id }) => id === football.id)!.subBranches! },
  },
  'sport-detail': { params: football },
  'sport-club-detail': { params: { id: 'korvaal-kfc-eendracht', title: 'KFC Korvaal' } },
  'sport-location-detail': { params: { id: 'korvaal-sporthal-de-linde', title: 'Sporthal De Linde' } },
  'sport-location-clubs': { params: { sportClubs: clubs.slice(0, 5).map(({ details }) => details) } },
  'sport-domain-detail': { params: { id: 'korvaal-de-linde', title: 'Sportpark De Linde' } },
};
