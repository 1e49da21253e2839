import { OverviewAddress as ProfileAddress } from '@/features/address/screens/Address';
import { Profile } from '@/features/profile/screens/Profile';
import { ProfileBiometrics } from '@/features/profile/screens/ProfileBiometrics';
import { ProfileCollectUserData } from '@/features/profile/screens/ProfileCollectUserData';
import { ProfileConnections } from '@/features/profile/screens/ProfileConnections';
import { ProfileEbox } from '@/features/profile/screens/ProfileEbox';
import { ProfileNotifications } from '@/features/profile/screens/ProfileNotifications';
import type { ProfileRouteParams } from '@/routes/params/profile';

import { noBackButton, type Screens } from '../Stack';

export const profileScreens: Screens<keyof ProfileRouteParams> = {
  'profile-overview': { getComponent: () => Profile, options: noBackButton },
  'profile-address': { getComponent: () => ProfileAddress },
  'profile-collect-user-data': { getComponent: () => ProfileCollectUserData },
  'profile-ebox': { getComponent: () => ProfileEbox },
  'profile-notifications': { getComponent: () => ProfileNotifications },
  'profile-biometrics': { getComponent: () => ProfileBiometrics },
  'profile-connections': { getComponent: () => ProfileConnections },
};
