import { Overview } from '@/features/home/screens/Overview';
import { SlimMapOverview } from '@/features/home/screens/SlimMapOverview';
import type { HomeRouteParams } from '@/routes/params/home';

import { noBackButton, type Screens } from '../Stack';

export const homeScreens: Screens<keyof HomeRouteParams> = {
  'main-overview': { getComponent: () => Overview, options: noBackButton },
  'slim-map': { getComponent: () => SlimMapOverview },
};
