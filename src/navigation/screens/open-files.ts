import type { OpenFilesRouteParams } from '@/routes/params/open-files';

import type { Screens } from '../Stack';
import { standIn } from '../StandIn';

export const openFilesScreens: Screens<keyof OpenFilesRouteParams> = {
  'open-files-overview': { getComponent: standIn('Lopende zaken') },
  'new-request': { getComponent: standIn('Aanvraag of aangifte doen') },
  'new-request-detail': { getComponent: standIn('Aanvraag of aangifte') },
};
