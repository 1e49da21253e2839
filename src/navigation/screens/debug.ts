import { DebugRoute } from '@/features/debug/screens/DebugRoute';
import type { DebugRouteParams } from '@/routes/params/debug';

import type { Screens } from '../Stack';

export const debugScreens: Screens<keyof DebugRouteParams> = {
  debug: { getComponent: () => DebugRoute, options: { title: '🚧 Debug Screen 🚧' } },
};
