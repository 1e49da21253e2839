import type { InboxRouteParams } from '@/routes/params/inbox';

import type { Samples } from './types.ts';

export const inbox: Samples<keyof InboxRouteParams> = {
  'inbox-detail': { params: { id: 'reispas' } },
  'ebox-detail': { params: { id: 'verkeersbelasting' } },
};
