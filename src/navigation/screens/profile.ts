import type { ProfileRouteParams } from '@/routes/params/profile';

import { noBackButton, type Screens } from '../Stack';
import { ProfileStandIn, standIn } from '../StandIn';

export const profileScreens: Screens<keyof ProfileRouteParams> = {
  'profile-overview': { getComponent: () => ProfileStandIn, options: noBackButton },
  'profile-address': { getComponent: standIn('Uw adres') },
  'profile-collect-user-data': { getComponent: standIn('Gebruiksgegevens') },
  'profile-ebox': { getComponent: standIn('eBox') },
  'profile-notifications': { getComponent: standIn('Notificaties') },
  'profile-biometrics': { getComponent: standIn('Wallet vergrendelen') },
  'profile-connections': { getComponent: standIn('Koppelingen') },
};
