import type { ThemesRouteParams } from '@/routes/params/themes';

import type { Samples } from './types.ts';

export const themes: Samples<keyof ThemesRouteParams> = {
  'lumex-theme-detail': { params: { lumexCode: 'T06' } },
};
