import { JobPreferences } from '@/features/jobs/screens/JobPreferences';
import { JobVacanciesOverview } from '@/features/jobs/screens/JobVacanciesOverview';
import type { JobsRouteParams } from '@/routes/params/jobs';

import type { Screens } from '../Stack';

export const jobsScreens: Screens<keyof JobsRouteParams> = {
  'job-vacancies-overview': { getComponent: () => JobVacanciesOverview },
  'job-preferences': { getComponent: () => JobPreferences },
};
