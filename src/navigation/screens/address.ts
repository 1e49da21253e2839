import type { AddressRouteParams } from '@/routes/params/address';

import type { Screens } from '../Stack';
import { standIn } from '../StandIn';

export const addressScreens: Screens<keyof AddressRouteParams> = {
  address: { getComponent: standIn('Adres') },
  'overview-address': { getComponent: standIn('Uw adres') },
  'change-address': { getComponent: standIn('Adres aanpassen') },
};
