import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { formatISODate } from '@/shared/dates';
import type { AppointmentLocation, AppointmentProduct } from '@/shared/records/appointments';

export type PersonalInfo = Partial<
  Record<
    | 'firstName'
    | 'lastName'
    | 'email'
    | 'phoneNumber'
    | 'dateOfBirth'
    | 'remarks'
    | 'address'
    | 'streetName'
    | 'houseNumber'
    | 'city'
    | 'postalCode'
    | 'sex'
    | 'ssn',
    string
  >
>;

export type AppointmentState = {
  steps: number;
  currentStep: number;
  /** A product appears once for each person it is booked for. */
  products: AppointmentProduct[];
  location?: AppointmentLocation;
  /** A date as yyyy-MM-dd. */
  date?: string;
  timeslot?: string;
  personalInfo?: PersonalInfo;
};

const initialState: AppointmentState = { steps: 6, currentStep: 1, products: [] };

const withProducts = (state: AppointmentState, products: AppointmentProduct[]) => {
  state.products = products;
  state.location = state.date = state.timeslot = undefined;
};

/** The booking in progress. Each choice depends on the ones before it, so a new choice clears those after it. */
export const appointmentSlice = createSlice({
  name: 'appointment',
  initialState,
  reducers: (create) => ({
    setSteps: create.reducer<number>((state, { payload }) => {
      state.steps = payload;
    }),
    setCurrentStep: create.reducer<number>((state, { payload }) => {
      state.currentStep = payload;
    }),
    addProduct: create.reducer<AppointmentProduct>((state, { payload }) => {
      const order = (product: AppointmentProduct) => parseInt(product.productId, 10);
      withProducts(
        state,
        [...state.products, payload].sort((a, b) => order(a) - order(b) || 0),
      );
    }),
    /** Removes one occurrence of the product. */
    removeSameProduct: create.reducer<AppointmentProduct>((state, { payload }) => {
      const first = state.products.findIndex(({ productId }) => productId === payload.productId);
      withProducts(
        state,
        state.products.filter((_, i) => i !== first),
      );
    }),
    removeProduct: create.reducer<AppointmentProduct>((state, { payload }) => {
      withProducts(
        state,
        state.products.filter(({ productId }) => productId !== payload.productId),
      );
    }),
    setLocation: create.reducer<AppointmentLocation | undefined>((state, { payload }) => {
      if (state.location?.locationID === payload?.locationID) return;
      state.location = payload;
      state.date = state.timeslot = undefined;
    }),
    setDate: create.preparedReducer(
      (day?: Date) => ({ payload: day && formatISODate(day) }),
      (state, { payload }: PayloadAction<string | undefined>) => {
        if (state.date === payload) return;
        state.date = payload;
        state.timeslot = undefined;
      },
    ),
    setTimeslot: create.reducer<string>((state, { payload }) => {
      state.timeslot = payload;
    }),
    setPersonalInfo: create.reducer<PersonalInfo>((state, { payload }) => {
      // The form saves its values as it closes, also when a reset has closed it.
      if (state.products.length > 0) state.personalInfo = payload;
    }),
    reset: create.reducer(() => initialState),
  }),
});

export const {
  setSteps,
  setCurrentStep,
  addProduct,
  removeSameProduct,
  removeProduct,
  setLocation,
  setDate,
  setTimeslot,
  setPersonalInfo,
  reset: resetAppointment,
} = appointmentSlice.actions;
