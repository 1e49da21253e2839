export type OnboardingRouteParams = {
  'first-use': undefined;
  unauthorized: undefined;
  'onboarding-notifications': undefined;
  'collect-user-data': undefined;
  'service-vouchers': undefined;
  'kestrian-local-app-available': undefined;
  'address-check-entry': undefined;
};
