import { OrganisatieType } from '@/shared/enums';
import type { SportBranch, SportClub } from '@/shared/records/sport';
import { listOf } from '@/shared/responseSchema';
import { apiSlice, byPageNumber, fromFirstPage, type PagedResponse, pageOf, toPaged } from '@/store';

import {
  branchWithIcon,
  club,
  clubDetails,
  domainDetails,
  location,
  locationDetails,
  named,
  type SportClubDetails,
  type SportDomainDetails,
  type SportLocation,
  type SportLocationDetails,
  type SportLocationType,
  type SportTargetAudience,
} from './records';

/** In seconds. */
const LIST_LIFETIME = 600;

type Area = { postalCode?: string };
type ListQuery = Area & { sportBranchId?: string; name?: string };
type ClubsQuery = ListQuery & { targetAudienceId?: string };
type LocationsQuery = ListQuery & { infrastructureTypeId?: string };

const clubsRequest = ({ sportBranchId, postalCode, targetAudienceId, name }: ClubsQuery, page?: number) => ({
  url: '/sports/clubs',
  params: {
    sportBranchId,
    page,
    postalCode,
    targetAudienceId,
    name,
    organisationTypeId: OrganisatieType.SPORTCLUB,
  },
});

const locationsRequest = (
  { sportBranchId, postalCode, infrastructureTypeId, name }: LocationsQuery,
  page?: number,
) => ({
  url: '/sports/locations',
  params: { sportBranchId, page, postalCode, infrastructureTypeId, name },
});

const sportApi = apiSlice.injectEndpoints({
  overrideExisting: true,
  endpoints: (build) => ({
    getSportBranches: build.query<SportBranch[], Area>({
      query: (params) => ({ url: '/sports/branches', params }),
      responseSchema: listOf(branchWithIcon),
      keepUnusedDataFor: LIST_LIFETIME,
    }),
    getSportClubs: build.query<PagedResponse<SportClub>, ClubsQuery>({
      query: (query) => clubsRequest(query),
      responseSchema: pageOf(club),
      keepUnusedDataFor: LIST_LIFETIME,
    }),
    getSportClubPages: build.infiniteQuery<PagedResponse<SportClub>, ClubsQuery, number>({
      query: ({ queryArg, pageParam }) => clubsRequest(queryArg, pageParam),
      infiniteQueryOptions: byPageNumber,
      responseSchema: pageOf(club),
      keepUnusedDataFor: LIST_LIFETIME,
    }),
    getSportLocations: build.query<PagedResponse<SportLocation>, LocationsQuery>({
      query: (query) => locationsRequest(query),
      responseSchema: pageOf(location),
      keepUnusedDataFor: LIST_LIFETIME,
    }),
    getSportLocationPages: build.infiniteQuery<PagedResponse<SportLocation>, LocationsQuery, number>({
      query: ({ queryArg, pageParam }) => locationsRequest(queryArg, pageParam),
      infiniteQueryOptions: byPageNumber,
      responseSchema: pageOf(location),
      keepUnusedDataFor: LIST_LIFETIME,
    }),
    getSportClubDetail: build.query<SportClubDetails, { id: string }>({
      query: ({ id }) => `/sports/clubs/${encodeURIComponent(id)}`,
      responseSchema: clubDetails,
    }),
    getSportLocationDetail: build.query<SportLocationDetails, { id: string }>({
      query: ({ id }) => `/sports/locations/${encodeURIComponent(id)}`,
      responseSchema: locationDetails,
    }),
    getSportDomainDetail: build.query<SportDomainDetails, { id: string }>({
      query: ({ id }) => `/sports/domains/${encodeURIComponent(id)}`,
      responseSchema: domainDetails,
    }),
    getTargetAudiences: build.query<SportTargetAudience[], void>({
      query: () => '/sports/target-audiences',
      responseSchema: listOf(named),
    }),
    getLocationTypes: build.query<SportLocationType[], void>({
      query: () => '/sports/location-types',
      responseSchema: listOf(named),
    }),
  }),
});

export const {
  useGetLocationTypesQuery,
  useGetSportBranchesQuery,
  useGetSportClubDetailQuery,
  useGetSportClubsQuery,
  useGetSportDomainDetailQuery,
  useGetSportLocationDetailQuery,
  useGetSportLocationsQuery,
  useGetTargetAudiencesQuery,
} = sportApi;

const { useGetSportClubPagesInfiniteQuery, useGetSportLocationPagesInfiniteQuery } = sportApi;

export const useInfiniteSportClubsQuery = (query: ClubsQuery) =>
  toPaged(useGetSportClubPagesInfiniteQuery(query, fromFirstPage), ({ id }) => id);

export const useInfiniteSportLocationsQuery = (query: LocationsQuery) =>
  toPaged(useGetSportLocationPagesInfiniteQuery(query, fromFirstPage), ({ id }) => id);
