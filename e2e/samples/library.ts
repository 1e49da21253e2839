import type { LibraryRouteParams } from '@/routes/params/library';

import type { Samples } from './types.ts';

const settings = { libraryConnected: true };

export const library: Samples<keyof LibraryRouteParams> = {
  'library-overview': { settings },
  'library-memberships': { settings },
  'full-library-list': { params: { title: 'Uitleningen', location: 'Bibliotheek Korvaal' }, settings },
  'library-not-connected': { settings: { libraryConnected: false } },
};
