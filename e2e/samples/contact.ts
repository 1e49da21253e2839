import type { ContactRouteParams } from '@/routes/params/contact';

import type { Samples } from './types.ts';

export const contact: Samples<keyof ContactRouteParams> = {
  'contact-kestrian': { isMunicipal: true },
  'contact-detail': { params: { contactId: 'gemeentehuis' }, isMunicipal: true },
  'contact-sharing': {
    params: {
      firstName: 'Anna',
      lastName: 'Peeters',
      email: 'anna.peeters@example.org',
      phone: '+32 470 12 34 56',
      organisation: 'Gemeente Korvaal',
      function: 'Diensthoofd burgerzaken',
    },
  },
};
