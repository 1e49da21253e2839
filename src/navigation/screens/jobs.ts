import type { JobsRouteParams } from '@/routes/params/jobs';

import type { Screens } from '../Stack';
import { standIn } from '../StandIn';

export const jobsScreens: Screens<keyof JobsRouteParams> = {
  'job-vacancies-overview': { getComponent: standIn('Vacatures') },
  'job-preferences': { getComponent: standIn('Voorkeuren voor vacatures') },
};
