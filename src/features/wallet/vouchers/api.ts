import * as v from 'valibot';

import { lenient, listOf, optionalText } from '@/shared/responseSchema';
import { apiSlice } from '@/store';

const customer = v.object({ status: v.string(), productStatus: optionalText });

const balance = v.object({
  totaalBeschikbaar: v.number(),
  producten: lenient(listOf(v.object({ productType: v.string(), totaalBeschikbaar: v.number() }))),
  aankomendeVervaldatum: lenient(v.object({ vervaldatum: v.string(), totaalBeschikbaar: v.number() })),
});

export type ServiceVoucherCustomer = v.InferOutput<typeof customer>;
export type ServiceVoucherBalance = v.InferOutput<typeof balance>;

const requestsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getBalance: build.query<ServiceVoucherBalance, void>({
      query: () => '/service-vouchers/balance',
      responseSchema: balance,
    }),
    getCustomer: build.query<ServiceVoucherCustomer, void>({
      query: () => '/service-vouchers/customer',
      responseSchema: customer,
    }),
  }),
});

export const { useGetBalanceQuery, useGetCustomerQuery } = requestsApi;
