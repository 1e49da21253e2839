import * as v from 'valibot';

import { lenient, listOf, optionalText } from '@/shared/responseSchema';
import { apiSlice, byPageNumber, type PagedResponse, pageOf } from '@/store';

import type { JobQuery } from './filterState';

const vacancy = v.object({
  functionTitle: v.string(),
  url: v.string(),
  employer: optionalText,
  studyRequirement: optionalText,
  location: optionalText,
  publicationDate: optionalText,
  logo: optionalText,
});

const filterList = lenient(listOf(v.object({ id: v.union([v.string(), v.number()]), label: v.string() })));

const filterLists = v.object({
  contractTypes: filterList,
  jobDomains: filterList,
  studyLevels: filterList,
  jobSystems: filterList,
  jobRegimes: filterList,
});

export type JobVacancy = v.InferOutput<typeof vacancy>;
export type JobFilterLists = v.InferOutput<typeof filterLists>;

/** In seconds. Every search and every combination of filters is a cache entry of its own. */
const SEARCH_LIFETIME = 60;

const jobsSlice = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getJobs: build.query<PagedResponse<JobVacancy>, JobQuery & { limit: number }>({
      query: (params) => ({ url: '/jobs', params }),
      responseSchema: pageOf(vacancy),
    }),
    getJobPages: build.infiniteQuery<PagedResponse<JobVacancy>, JobQuery, number>({
      query: ({ queryArg, pageParam: page }) => ({ url: '/jobs', params: { ...queryArg, page } }),
      infiniteQueryOptions: byPageNumber,
      responseSchema: pageOf(vacancy),
      keepUnusedDataFor: SEARCH_LIFETIME,
    }),
    getJobsCount: build.query<{ count: number }, JobQuery>({
      query: (params) => ({ url: '/jobs/count', params }),
      responseSchema: v.object({ count: v.number() }),
      keepUnusedDataFor: SEARCH_LIFETIME,
    }),
    getJobsFilters: build.query<JobFilterLists, void>({
      query: () => '/jobs/filter',
      responseSchema: filterLists,
    }),
  }),
});

export const { useGetJobsQuery, useGetJobPagesInfiniteQuery, useGetJobsCountQuery, useGetJobsFiltersQuery } =
  jobsSlice;
