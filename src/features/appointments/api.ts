import * as v from 'valibot';

import type { AppointmentLocation, AppointmentProduct } from '@/shared/records/appointments';
import { lenient, listOf, optionalText } from '@/shared/responseSchema';
import { apiSlice } from '@/store';

import type { Booking } from './booking';
import { withOneAddressForm } from './requiredFields';

const textOrNumber = v.union([v.string(), v.number()]);
const texts = listOf(v.string());
const dates = listOf(v.pipe(v.string(), v.regex(/^\d{4}-\d\d-\d\d/)));

const products = listOf(
  v.object({
    productId: v.string(),
    productDesc: v.string(),
    productMaxCountForEvent: lenient(textOrNumber),
  }),
);

const productInfo = v.object({
  description: optionalText,
  /** In minutes. */
  appDuration: lenient(v.number()),
  /** HTML in Base64. */
  requisites: lenient(texts),
});

const openingHours = v.object({
  fromTime1: optionalText,
  tillTime1: optionalText,
  fromTime2: optionalText,
  tillTime2: optionalText,
  fromTime3: optionalText,
  tillTime3: optionalText,
});

const locations = listOf(
  v.object({
    locationID: textOrNumber,
    locationDesc: v.string(),
    address: optionalText,
    postalCode: optionalText,
    city: optionalText,
    locationOpeningHours: lenient(listOf(openingHours)),
  }),
);

export type ProductInformation = v.InferOutput<typeof productInfo>;

/** One id per person. */
type ForProducts = { productIds: string[] };
type AtLocation = ForProducts & { locationId?: AppointmentLocation['locationID'] };

/** Availability changes, so each step refetches when the citizen returns to it. */
const shortLived = { keepUnusedDataFor: 1, extraOptions: { isStored: false } };

const appointmentsApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    getProducts: build.query<AppointmentProduct[], void>({
      query: () => '/appointment/products',
      responseSchema: products,
      ...shortLived,
    }),
    getProductInfo: build.query<ProductInformation, { productId: string }>({
      query: (params) => ({ url: '/appointment/products/info', params }),
      responseSchema: productInfo,
      ...shortLived,
    }),
    getProductsAdditional: build.query<AppointmentProduct[], ForProducts>({
      query: (params) => ({ url: '/appointment/products/additional', params }),
      responseSchema: products,
      ...shortLived,
    }),
    getRequiredFields: build.query<string[], ForProducts>({
      query: (params) => ({ url: '/appointment/required-fields', params }),
      rawResponseSchema: texts,
      transformResponse: withOneAddressForm,
      ...shortLived,
    }),
    getLocations: build.query<AppointmentLocation[], ForProducts>({
      query: (params) => ({ url: '/appointment/locations', params }),
      responseSchema: locations,
      ...shortLived,
    }),
    getAvailabilities: build.query<string[], AtLocation & { startDate: string; endDate: string }>({
      query: (params) => ({ url: '/appointment/availabilities', params }),
      responseSchema: dates,
      ...shortLived,
    }),
    getTimeslots: build.query<string[], AtLocation & { date?: string }>({
      query: (params) => ({ url: '/appointment/availabilities/timeslots', params }),
      responseSchema: dates,
      ...shortLived,
    }),
    createAppointment: build.mutation<null, Booking>({
      query: (body) => ({
        url: '/appointment/book',
        method: 'POST',
        body,
        // A booking that succeeded must not count as failed because its body isn't JSON.
        responseHandler: async (response) => (response.ok ? null : response.json()),
      }),
    }),
  }),
});

export const {
  useCreateAppointmentMutation,
  useGetProductsQuery,
  useGetProductInfoQuery,
  useGetProductsAdditionalQuery,
  useGetRequiredFieldsQuery,
  useGetLocationsQuery,
  useLazyGetAvailabilitiesQuery,
  useGetTimeslotsQuery,
} = appointmentsApi;
