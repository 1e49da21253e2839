import type { ContactRouteParams } from '@/routes/params/contact';

import type { Samples } from './types.ts';

export const contact: Samples<keyof ContactRouteParams> = {
  'contact-detail': { params: { contactId: '1' } },
};
