import { apiSlice } from '../api';

/** The app of the tenant that serves a postal code. */
export type TenantAppInfo = {
  tenantName?: string;
  name?: string;
  icon?: string;
  ios?: string;
  android?: string;
};

export const tenantConfigApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    tenantApp: build.query<TenantAppInfo | null, { postalCode: string; fallback?: string }>({
      query: ({ postalCode, fallback }) => ({
        url: `/tenant-config/app/${encodeURIComponent(postalCode)}`,
        params: { fallback },
      }),
    }),
    tenantsList: build.query<{ id: string; name: string }[], void>({ query: () => '/tenant-config' }),
  }),
});

export const { useTenantAppQuery, useLazyTenantAppQuery, useTenantsListQuery } = tenantConfigApi;
