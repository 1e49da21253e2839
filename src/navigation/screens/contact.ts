import { isKestria } from '@/config';
import { ContactDetail } from '@/features/contact/screens/ContactDetail';
import { ContactForm } from '@/features/contact/screens/ContactForm';
import { ContactKestrianOverview } from '@/features/contact/screens/ContactKestrianOverview';
import { ContactLocalOverview } from '@/features/contact/screens/ContactLocalOverview';
import { ContactSharingScreen } from '@/features/contact/screens/ContactSharingScreen';
import { translate } from '@/i18n';
import type { ContactRouteParams } from '@/routes/params/contact';

import { noBackButton, type Screens } from '../Stack';

export const contactScreens: Screens<keyof ContactRouteParams> = {
  'contact-overview': {
    getComponent: () => (isKestria() ? ContactKestrianOverview : ContactLocalOverview),
    options: noBackButton,
  },
  'contact-kestrian': { getComponent: () => ContactKestrianOverview },
  contact: {
    getComponent: () => ContactKestrianOverview,
    initialParams: { title: translate('contact:title.a11yLabel') },
  },
  'contact-detail': { getComponent: () => ContactDetail },
  'contact-form': { getComponent: () => ContactForm },
  'contact-sharing': {
    getComponent: () => ContactSharingScreen,
    options: { title: translate('contact.sharing.title'), headerBackTitle: 'Profiel' },
  },
};
