import { CollectUserData } from '@/features/onboarding/screens/CollectUserData';
import { FirstUse } from '@/features/onboarding/screens/FirstUse';
import { OnboardingLocalAppAvailable } from '@/features/onboarding/screens/OnboardingLocalAppAvailable';
import { OnboardingLoggedOutAddressEntry } from '@/features/onboarding/screens/OnboardingLoggedOutAddressEntry';
import { OnboardingNotifications } from '@/features/onboarding/screens/OnboardingNotifications';
import { ServiceVouchers } from '@/features/onboarding/screens/ServiceVouchers';
import { Unauthorized } from '@/features/onboarding/screens/Unauthorized';
import { useOnboardingNavigation } from '@/routes/navigation';
import type { OnboardingRouteParams } from '@/routes/params/onboarding';
import { useApp, useOnboarding, useServiceVouchers } from '@/store';

import { noHeader, type Screens, Stack } from '../Stack';
import { fullScreenAddressForm } from './address';

function ConsentStep() {
  const navigation = useOnboardingNavigation();
  const { addToSeenModals } = useApp();
  const { completeOnboarding } = useOnboarding();
  const { enabled: offersVouchers } = useServiceVouchers();
  const onComplete = () => {
    addToSeenModals('userData');
    if (offersVouchers) navigation.navigate('service-vouchers');
    else completeOnboarding();
  };
  return <CollectUserData onComplete={onComplete} />;
}

function ServiceVouchersStep() {
  const { addToSeenModals } = useApp();
  const { completeOnboarding } = useOnboarding();
  const onComplete = () => {
    addToSeenModals('serviceVouchers');
    completeOnboarding();
  };
  return <ServiceVouchers onComplete={onComplete} />;
}

const onboardingScreens: Screens<keyof OnboardingRouteParams> = {
  'first-use': { getComponent: () => FirstUse },
  unauthorized: { getComponent: () => Unauthorized },
  'onboarding-notifications': { getComponent: () => OnboardingNotifications },
  'collect-user-data': { getComponent: () => ConsentStep },
  'service-vouchers': { getComponent: () => ServiceVouchersStep },
  'kestrian-local-app-available': {
    getComponent: () => OnboardingLocalAppAvailable,
    options: { gestureEnabled: false },
  },
  'address-check-entry': { getComponent: () => OnboardingLoggedOutAddressEntry },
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
