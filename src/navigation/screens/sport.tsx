import { SportClubsOverview, SportLocationsOverview } from '@/features/sport/screens/listOverviews';
import { SportBranchView } from '@/features/sport/screens/SportBranchView';
import { SportClubDetail } from '@/features/sport/screens/SportClubDetail';
import { SportDetail } from '@/features/sport/screens/SportDetail';
import { SportDomainDetail } from '@/features/sport/screens/SportDomainDetail';
import { SportLocationClubOverview } from '@/features/sport/screens/SportLocationClubOverview';
import { SportLocationDetail } from '@/features/sport/screens/SportLocationDetail';
import { SportOverview } from '@/features/sport/screens/SportOverview';
import { SportsOverview } from '@/features/sport/screens/SportsOverview';
import type { SportRouteParams } from '@/routes/params/sport';

import { backToOverview, type Screens, Stack } from '../Stack';

const sportScreens: Screens<keyof SportRouteParams> = {
  'sport-overview': { getComponent: () => SportOverview },
  'sports-overview': { getComponent: () => SportsOverview },
  'sport-branch-view': { getComponent: () => SportBranchView },
  'sport-detail': { getComponent: () => SportDetail },
  'sport-clubs-overview': { getComponent: () => SportClubsOverview },
  'sport-club-detail': { getComponent: () => SportClubDetail },
  'sport-locations-overview': { getComponent: () => SportLocationsOverview },
  'sport-location-detail': { getComponent: () => SportLocationDetail },
  'sport-location-clubs': { getComponent: () => SportLocationClubOverview },
  'sport-domain-detail': { getComponent: () => SportDomainDetail },
};

export function SportNavigation() {
  return <Stack name="sport" testID="sport-stack" screens={sportScreens} options={backToOverview} />;
}
