import type { LibraryRouteParams } from '@/routes/params/library';

import type { Samples } from './types.ts';

export const library: Samples<keyof LibraryRouteParams> = {
  'full-library-list': { params: { title: 'Uitleningen', location: 'Bibliotheek Korvaal' } },
};
