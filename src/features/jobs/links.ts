import { sites } from '@/config/settings';
import { createLogger } from '@/platform/log';
import { openOutside } from '@/shared/openOutside';

const JobVacanciesLogger = createLogger('JOB_VACANCIES');

const JOBRA_SITE_URL = `https://${sites.jobs}`;

export async function openJobraSite() {
  if (!(await openOutside(JOBRA_SITE_URL))) JobVacanciesLogger.error('Error opening link');
}

export async function openLocalJobs(url: string) {
  if (!(await openOutside(url))) JobVacanciesLogger.error('Error opening url');
}
