import type { HomeRouteParams } from '@/routes/params/home';

import type { Samples } from './types.ts';

export const home: Samples<keyof HomeRouteParams> = {
  'slim-map': { settings: { tenant: 'lindemeer' }, isMunicipal: true },
};
