import type { OnboardingRouteParams } from '@/routes/params/onboarding';

import { noHeader, type Screens, Stack } from '../Stack';
import { CollectUserData, ServiceVouchers, standInStep } from '../StandIn';
import { fullScreenAddressForm } from './address';

// The gates show these two as well.
export { CollectUserData, ServiceVouchers };

export const onboardingScreens: Screens<keyof OnboardingRouteParams> = {
  'first-use': { getComponent: standInStep('Welkom bij Mijn Civalto') },
  unauthorized: { getComponent: standInStep('Aanmelden mislukt') },
  'onboarding-notifications': { getComponent: standInStep('Notificaties') },
  'collect-user-data': { getComponent: () => CollectUserData },
  'service-vouchers': { getComponent: () => ServiceVouchers },
  'kestrian-local-app-available': {
    getComponent: standInStep('Uw gemeente heeft een eigen app'),
    options: { gestureEnabled: false },
  },
  'address-check-entry': { getComponent: standInStep('Uw adres') },
};

export function OnboardingNavigation() {
  return (
    <Stack
      name="onboarding"
      testID="onboarding-stack"
      screens={{ ...onboardingScreens, ...fullScreenAddressForm }}
      options={noHeader}
    />
  );
}
