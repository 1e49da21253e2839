import { admissions } from './admissions';
import { appointments } from './appointments';
import { attests } from './attests';
import { common } from './common';
import { contact } from './contact';
import { culture } from './culture';
import { events } from './events';
import { inbox } from './inbox';
import { jobVacancies } from './jobVacancies';
import { nav } from './nav';
import { news } from './news';
import { notifications } from './notifications';
import { onboarding } from './onboarding';
import { openFiles } from './openFiles';
import { profile } from './profile';
import { recycling } from './recycling';
import { report } from './report';
import { sport } from './sport';
import { uitpas } from './uitpas';
import { wallet } from './wallet';

/** The Dutch texts, one file for each namespace. */
export const nl = {
  common,
  nav,
  admissions,
  appointments,
  attests,
  openFiles,
  events,
  news,
  inbox,
  contact,
  onboarding,
  wallet,
  report,
  recycling,
  jobVacancies,
  profile,
  uitpas,
  culture,
  notifications,
  sport,
};
