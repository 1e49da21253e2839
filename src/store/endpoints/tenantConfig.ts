import * as v from 'valibot';

import type { TenantAppInfo } from '@/shared/records/onboarding';
import { listOf, optionalText } from '@/shared/responseSchema';

import { apiSlice } from '../api';

/** The app of the tenant that covers a postal code. */
const tenantAppInfo = v.looseObject({
  tenantName: optionalText,
  name: optionalText,
  icon: optionalText,
  ios: optionalText,
  android: optionalText,
});

export type { TenantAppInfo };

const tenantConfigApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    tenantApp: build.query<TenantAppInfo | null, { postalCode: string; fallback?: string }>({
      query: ({ postalCode, fallback }) => ({
        url: `/tenant-config/app/${encodeURIComponent(postalCode)}`,
        params: { fallback },
      }),
      responseSchema: v.nullable(tenantAppInfo),
    }),
    tenantsList: build.query({
      query: (_: void) => '/tenant-config',
      responseSchema: listOf(v.looseObject({ id: v.string(), name: v.string() })),
    }),
  }),
});

export const { useTenantAppQuery, useLazyTenantAppQuery, useTenantsListQuery } = tenantConfigApi;
