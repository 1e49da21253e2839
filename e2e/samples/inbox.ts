import type { InboxRouteParams } from '@/routes/params/inbox';

import type { Samples } from './types.ts';

export const inbox: Samples<keyof InboxRouteParams> = {
  'ebox-detail': { params: { id: '1' } },
};
