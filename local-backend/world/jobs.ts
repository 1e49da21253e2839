/*
 * Produces a fixed list of job vacancies and the filter lists that describe them. Each job row
 * refers to the filter lists by number, and the vacancies combine all rows with all municipalities
 * once, when the module loads. Nothing is random, so ids, towns and ages stay the same between
 * runs as long as the rows and municipalities do.
 */
import type { JobFilterKey } from '@/shared/records/jobs';

import { municipalities } from './addresses.ts';

/**
 * Ids start at 1 and follow the position. Add new labels at the end, because inserting one shifts
 * the later ids and changes the meaning of the job rows.
 */
const numbered = (...labels: string[]) => labels.map((label, index) => ({ id: index + 1, label }));

export const filterLists = {
  contractTypes: numbered(
    'Vaste job',
    'Tijdelijke job',
    'Interim met optie vast',
    'Studentenjob',
    'Flexi-job',
  ),
  jobDomains: numbered(
    'Administratie',
    'Bouw',
    'Gezondheid en zorg',
    'Horeca en toerisme',
    'ICT',
    'Logistiek en transport',
    'Onderwijs',
    'Techniek',
    'Verkoop',
  ),
  studyLevels: numbered('Geen diploma vereist', 'Secundair onderwijs', 'Bachelor', 'Master'),
  jobSystems: numbered('Dagwerk', 'Ploegenwerk', 'Weekendwerk'),
  jobRegimes: numbered('Voltijds', 'Deeltijds'),
};

/**
 * The five numbers share one type, so the compiler does not notice when two are swapped. Their
 * order also differs from that of the ids record below.
 */
type Job = [
  title: string,
  employer: string,
  domain: number,
  studyLevel: number,
  contract: number,
  system: number,
  regime: number,
];

// The numbers are ids of the lists above.
// prettier-ignore
const jobs: Job[] = [
  ['Verpleegkundige', 'Woonzorgcentrum De Linde', 3, 3, 1, 2, 1],
  ['Chef kok', 'Brasserie De Markt', 4, 2, 1, 1, 1],
  ['Administratief medewerker', 'Notariaat Verbeke', 1, 2, 2, 1, 2],
  ['Leerkracht lager onderwijs', 'Basisschool De Regenboog', 7, 3, 2, 1, 1],
  ['Magazijnier', 'Transport Maes', 6, 1, 3, 2, 1],
  ['Softwareontwikkelaar', 'Polderbyte', 5, 4, 1, 1, 1],
  ['Winkelmedewerker', 'Bakkerij Claes', 9, 1, 4, 3, 2],
  ['Metselaar', 'Bouwwerken Wouters', 2, 1, 1, 1, 1],
  ['Onderhoudstechnicus elektromechanica', 'Brouwerij Het Molenwiel', 8, 2, 3, 2, 1],
  ['Zorgkundige', 'Thuiszorg Dichtbij', 3, 2, 1, 1, 2],
  ['Hulpkok', 'Feestzaal Het Park', 4, 1, 5, 3, 2],
  ['Boekhouder', 'Kantoor Jacobs en Partners', 1, 3, 1, 1, 1],
  ['Buschauffeur', 'Reizen De Zwaluw', 6, 1, 1, 2, 1],
  ['Fietshersteller', 'Fietsen Mertens', 8, 2, 2, 1, 2],
];

/** Every employer has a branch in every municipality. The order mixes the jobs and the towns. */
export const vacancies = municipalities.flatMap((_, round) =>
  jobs.map(([functionTitle, employer, domain, studyLevel, contract, system, regime], index) => {
    // Fourteen jobs per round, so the first job of the second round gets 1 * 14 + 0 + 1 = 15.
    const id = round * jobs.length + index + 1;
    // Typing the record by filter key makes the compiler demand an id for each filter.
    const ids: Record<JobFilterKey, number> = {
      contractTypeIds: contract,
      jobDomainIds: domain,
      studyLevelIds: studyLevel,
      jobSystemIds: system,
      jobRegimeIds: regime,
    };
    // Study level 3 reads index 2, 'Bachelor'. For a given job the town moves up one place each
    // round and wraps round, so it meets every town exactly once. The days online run from 0 to
    // 28: ids 1, 2 and 3 give 11, 22 and 4. Every third job has no logo.
    return {
      id,
      functionTitle,
      employer,
      studyRequirement: filterLists.studyLevels[studyLevel - 1]!.label,
      town: municipalities[(round + index) % municipalities.length]!,
      daysOnline: (id * 11) % 29,
      hasLogo: index % 3 !== 2,
      ids,
    };
  }),
);
