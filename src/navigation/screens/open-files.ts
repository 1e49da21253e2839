import { NewRequest } from '@/features/open-files/screens/NewRequest';
import { NewRequestDetail } from '@/features/open-files/screens/NewRequestDetail';
import { OpenFilesOverview } from '@/features/open-files/screens/OpenFilesOverview';
import type { OpenFilesRouteParams } from '@/routes/params/open-files';

import type { Screens } from '../Stack';

export const openFilesScreens: Screens<keyof OpenFilesRouteParams> = {
  'open-files-overview': { getComponent: () => OpenFilesOverview },
  'new-request': { getComponent: () => NewRequest },
  'new-request-detail': { getComponent: () => NewRequestDetail },
};
