import * as v from 'valibot';

import type { TenantAppInfo } from '@/shared/records/onboarding';
import { lenient, listOf } from '@/shared/responseSchema';

import { apiSlice } from '../api';

const text = lenient(v.string());

/** The app of the tenant that covers a postal code. */
const tenantAppInfo = v.looseObject({ tenantName: text, name: text, icon: text, ios: text, android: text });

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
