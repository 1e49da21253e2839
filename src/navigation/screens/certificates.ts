import { AdmissionsOverview } from '@/features/certificates/screens/AdmissionsOverview';
import { AttestsOverview } from '@/features/certificates/screens/AttestsOverview';
import type { CertificatesRouteParams } from '@/routes/params/certificates';

import type { Screens } from '../Stack';

export const certificatesScreens: Screens<keyof CertificatesRouteParams> = {
  'attest-overview': { getComponent: () => AttestsOverview },
  'admissions-overview': { getComponent: () => AdmissionsOverview },
};
