import type { CertificatesRouteParams } from '@/routes/params/certificates';

import type { Screens } from '../Stack';
import { standIn } from '../StandIn';

export const certificatesScreens: Screens<keyof CertificatesRouteParams> = {
  'attest-overview': { getComponent: standIn('Attest opvragen') },
  'admissions-overview': { getComponent: standIn('Toelatingen') },
};
