import type { SportRouteParams } from '@/routes/params/sport';

import { backToOverview, type Screens, Stack } from '../Stack';
import { standIn } from '../StandIn';

export const sportScreens: Screens<keyof SportRouteParams> = {
  'sport-overview': { getComponent: standIn('Sport in uw buurt') },
  'sports-overview': { getComponent: standIn('Sporten') },
  'sport-branch-view': { getComponent: standIn('Sporttak') },
  'sport-detail': { getComponent: standIn('Sport') },
  'sport-clubs-overview': { getComponent: standIn('Sportclubs') },
  'sport-club-detail': { getComponent: standIn('Sportclub') },
  'sport-locations-overview': { getComponent: standIn('Sportplaatsen') },
  'sport-location-detail': { getComponent: standIn('Sportplaats') },
  'sport-location-clubs': { getComponent: standIn('Clubs op deze sportplaats') },
  'sport-domain-detail': { getComponent: standIn('Sportdomein') },
};

export function SportNavigation() {
  return <Stack name="sport" testID="sport-stack" screens={sportScreens} options={backToOverview} />;
}
