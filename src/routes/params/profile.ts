export type ProfileRouteParams = {
  'profile-overview': undefined;
  'profile-address': undefined;
  'profile-collect-user-data': undefined;
  'profile-ebox': undefined;
  'profile-notifications': { backToTab?: string };
  'profile-biometrics': undefined;
  'profile-connections': undefined;
};
