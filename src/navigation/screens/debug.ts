import type { DebugRouteParams } from '@/routes/params/debug';

import type { Screens } from '../Stack';
import { standIn } from '../StandIn';

export const debugScreens: Screens<keyof DebugRouteParams> = {
  debug: { getComponent: standIn('Debug') },
};
