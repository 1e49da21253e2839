import { isKestria } from '@/config';
import { translate } from '@/i18n';
import type { ContactRouteParams } from '@/routes/params/contact';

import { noBackButton, type Screens } from '../Stack';
import { standIn } from '../StandIn';

export const contactScreens: Screens<keyof ContactRouteParams> = {
  'contact-overview': {
    getComponent: standIn(isKestria() ? 'Contact met de overheid' : 'Contact'),
    options: noBackButton,
  },
  'contact-kestrian': { getComponent: standIn('Contact met de overheid') },
  contact: {
    getComponent: standIn('Contact met de overheid'),
    initialParams: { title: translate('contact:title.a11yLabel') },
  },
  'contact-detail': { getComponent: standIn('Contactgegevens') },
  'contact-form': { getComponent: standIn('Stel uw vraag') },
  'contact-sharing': { getComponent: standIn('Contactgegevens delen') },
};
