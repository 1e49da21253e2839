import { Offline } from '@/features/recycling/screens/Offline';
import { RecyclingDetail } from '@/features/recycling/screens/RecyclingDetail';
import { RecyclingOverview } from '@/features/recycling/screens/RecyclingOverview';
import type { RecyclingRouteParams } from '@/routes/params/recycling';

import { backToOverview, type Screens, Stack } from '../Stack';

export const recyclingScreens: Screens<keyof RecyclingRouteParams> = {
  'recycling-overview': { getComponent: () => RecyclingOverview },
  'recycling-detail': { getComponent: () => RecyclingDetail },
  offline: { getComponent: () => Offline },
};

export function RecyclingNavigation() {
  return (
    <Stack name="recycling" testID="recycling-stack" screens={recyclingScreens} options={backToOverview} />
  );
}
