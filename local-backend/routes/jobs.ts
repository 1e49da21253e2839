/*
 * Searches the sample vacancies and shows each one as a small web page with a generated logo. The
 * list and the count share the same matching, so they agree for the same query. The links in the
 * list carry the id by which the page and logo routes find the vacancy again.
 */
import type { JobFilterLists, JobVacancy } from '@/features/jobs/api';
import type { PagedResponse } from '@/store/paging';

import { day } from '../clock.ts';
import { document } from '../pages/layout.ts';
import { requestedPage } from '../paging.ts';
import { Refusal, Reply, routes } from '../routing.ts';
import { addSettings, settings } from '../settings.ts';
import { distance, municipalities } from '../world/addresses.ts';
import { filterLists, vacancies } from '../world/jobs.ts';

declare module '../settings.ts' {
  interface Settings {
    hasJobs: boolean;
  }
}
addSettings({ hasJobs: true });

/**
 * Used when the query has no limit, or one that is 0 or not a number.
 */
const pageSize = 15;
/** In metres: reaches the neighbouring municipalities. */
const searchRadius = 4000;
const logoColors = ['#1f6f8b', '#b5482a', '#3c7a3e', '#6b4c9a', '#a3691a'];

type Vacancy = (typeof vacancies)[number];

/**
 * A missing filter lets everything through, and so does a postal code that belongs to no known
 * municipality, because home is then undefined.
 */
function matching(query: URLSearchParams) {
  const home = municipalities.find(({ postalCodes }) => postalCodes.includes(query.get('postalCode') ?? ''));
  // An empty search splits into one empty word, which every text contains, so it filters nothing.
  // Each word may match in another field, so a job title and a town can be combined.
  const words = (query.get('search') ?? '').toLowerCase().split(' ');
  // Ids within one filter are alternatives, as in "3,7", while the separate filters must all
  // match.
  const isChosen = ([key, id]: [string, number]) =>
    !query.get(key) || query.get(key)!.split(',').includes(String(id));

  const found = vacancies.filter(
    ({ functionTitle, employer, town, ids }) =>
      settings.hasJobs &&
      (!home || distance(home.centre, town.centre) <= searchRadius) &&
      words.every((word) => `${functionTitle} ${employer} ${town.name}`.toLowerCase().includes(word)) &&
      Object.entries(ids).every(isChosen),
  );
  // Sorting works in place, but on the new array that filter made, so the shared vacancies keep
  // their order.
  return query.get('sort') === 'PUBLICATION_DATE' ? found.sort((a, b) => a.daysOnline - b.daysOnline) : found;
}

const toResponse = ({
  id,
  functionTitle,
  employer,
  studyRequirement,
  town,
  daysOnline,
  hasLogo,
}: Vacancy): JobVacancy => ({
  functionTitle,
  employer,
  studyRequirement,
  location: town.name,
  publicationDate: day(-daysOnline),
  url: `https://mijn.example.org/web/jobs/${id}`,
  logo: hasLogo ? `https://mijn.example.org/web/jobs/${id}/logo.svg` : undefined,
});

function vacancyOf(id: string) {
  const vacancy = vacancies.find((candidate) => String(candidate.id) === id);
  if (!vacancy) throw new Refusal(404, 'Unknown vacancy');
  return vacancy;
}

export const jobs = routes({
  'GET /jobs': ({ query }): PagedResponse<JobVacancy> =>
    requestedPage(matching(query).map(toResponse), query, Number(query.get('limit')) || pageSize),

  'GET /jobs/count': ({ query }) => ({ count: matching(query).length }),

  'GET /jobs/filter': (): JobFilterLists => filterLists,

  'GET /web/jobs/{id}': ({ params }) => {
    const { functionTitle, employer, town } = vacancyOf(params.id);
    return document(
      functionTitle,
      `<p>${employer} zoekt een nieuwe collega in ${town.name}. Dit is een oefenpagina.</p>`,
    );
  },

  'GET /web/jobs/{id}/logo.svg': ({ params }) => {
    const { employer } = vacancyOf(params.id);
    // Takes the first three capitals: "Bakkerij De Gouden Korenaar" gives "BDG".
    const initials = employer.replace(/[^A-Z]/g, '').slice(0, 3);
    // The length of the name picks the colour, so an employer keeps its own: 12 characters give 12
    // % 5 = 2, the third colour.
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 60">
<rect width="60" height="60" rx="10" fill="${logoColors[employer.length % logoColors.length]}"/>
<text x="30" y="36" text-anchor="middle" font-family="sans-serif" font-size="17" font-weight="bold" fill="#fff">${initials}</text>
</svg>`;
    return new Reply(svg, { 'content-type': 'image/svg+xml' });
  },
});
