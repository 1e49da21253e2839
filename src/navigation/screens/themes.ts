import { LumexThemeDetail } from '@/features/themes/screens/LumexThemeDetail';
import { LumexThemeOverview } from '@/features/themes/screens/LumexThemeOverview';
import type { ThemesRouteParams } from '@/routes/params/themes';

import type { Screens } from '../Stack';

export const themesScreens: Screens<keyof ThemesRouteParams> = {
  'lumex-theme-overview': { getComponent: () => LumexThemeOverview },
  'lumex-theme-detail': { getComponent: () => LumexThemeDetail },
};
