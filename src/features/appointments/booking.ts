import * as v from 'valibot';

import { AppointmentUpdateStatus } from '@/shared/enums';
import type { AppointmentState } from '@/store';

import { withoutInvalidValues } from './personalRules';
import { productIdsOf } from './products';

export type Choices = Pick<AppointmentState, 'products' | 'location' | 'timeslot' | 'personalInfo'>;

export function toBooking({ products, location, timeslot, personalInfo }: Choices) {
  const person = withoutInvalidValues(personalInfo);
  return {
    productIds: productIdsOf(products),
    locationId: location?.locationID ?? '',
    firstName: person.firstName,
    lastName: person.lastName,
    dateOfBirth: person.dateOfBirth,
    phoneNumber: person.phoneNumber,
    email: person.email?.trim(),
    address: person.address,
    streetName: person.streetName,
    houseNumber: person.houseNumber,
    city: person.city,
    postalCode: person.postalCode,
    sex: person.sex,
    ssn: person.ssn,
    remarks: person.remarks,
    startTime: timeslot,
  };
}

export type Booking = ReturnType<typeof toBooking>;

const timeRefusal = v.object({
  data: v.object({
    message: v.picklist([
      AppointmentUpdateStatus.ERROR_START_TIME_IS_IN_PAST,
      AppointmentUpdateStatus.ERROR_PLANNER_OBJECT_OVERLAPS,
    ]),
  }),
});

/** The booking failed because its time has passed or was taken. */
export const isTimeUnavailable = (error: unknown) => v.is(timeRefusal, error);
