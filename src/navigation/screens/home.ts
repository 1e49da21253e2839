import { Overview } from '@/features/home/screens/Overview';
import type { HomeRouteParams } from '@/routes/params/home';

import { noBackButton, type Screens } from '../Stack';
import { standIn } from '../StandIn';

export const homeScreens: Screens<keyof HomeRouteParams> = {
  'main-overview': { getComponent: () => Overview, options: noBackButton },
  'slim-map': { getComponent: standIn('Kaart') },
};
