import type { RecyclingRouteParams } from '@/routes/params/recycling';

import { backToOverview, type Screens, Stack } from '../Stack';
import { standIn } from '../StandIn';

export const recyclingScreens: Screens<keyof RecyclingRouteParams> = {
  'recycling-overview': { getComponent: standIn('Afvalkalender') },
  'recycling-detail': { getComponent: standIn('Ophaling') },
  offline: { getComponent: standIn('Er is geen internetverbinding') },
};

export function RecyclingNavigation() {
  return (
    <Stack name="recycling" testID="recycling-stack" screens={recyclingScreens} options={backToOverview} />
  );
}
