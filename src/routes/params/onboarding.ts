import type { TenantAppInfo } from '@/shared/records/onboarding';

export type OnboardingRouteParams = {
  /** The slide in view. */
  'first-use': { slide?: number };
  unauthorized: undefined;
  'onboarding-notifications': undefined;
  'collect-user-data': undefined;
  'service-vouchers': undefined;
  'kestrian-local-app-available': { appInfo: TenantAppInfo };
  'address-check-entry': undefined;
};
