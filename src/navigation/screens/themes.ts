import type { ThemesRouteParams } from '@/routes/params/themes';

import type { Screens } from '../Stack';
import { standIn } from '../StandIn';

export const themesScreens: Screens<keyof ThemesRouteParams> = {
  'lumex-theme-overview': { getComponent: standIn('Thema’s') },
  'lumex-theme-detail': { getComponent: standIn('Thema') },
};
