import { formatISO } from 'date-fns/formatISO';
import { nextTuesday } from 'date-fns/nextTuesday';
import { set } from 'date-fns/set';

import type { AppointmentsRouteParams } from '@/routes/params/appointments';

import type { Samples, StoredState } from './types.ts';

// The town hall is open on Tuesdays.
const start = set(nextTuesday(Date.now()), { hours: 10, minutes: 0, seconds: 0 });
const identityCard = {
  productId: '12',
  productDesc: 'Identiteitskaart aanvragen',
  productMaxCountForEvent: '3',
};

const state: StoredState = {
  appointment: {
    products: [{ productId: '7', productDesc: 'Adreswijziging doorgeven' }, identityCard, identityCard],
    location: { locationID: '1', locationDesc: 'Gemeentehuis' },
    date: formatISO(start, { representation: 'date' }),
    timeslot: formatISO(start),
    personalInfo: {
      firstName: 'Anna',
      lastName: 'Peeters',
      email: 'anna.peeters@example.org',
      phoneNumber: '0470 00 01 01',
      dateOfBirth: '1988-04-12',
      streetName: 'Lindelaan',
      houseNumber: '12',
      postalCode: '9995',
      city: 'Korvaal',
      remarks: 'Ik kom met mijn dochter.',
    },
  },
};

export const appointments: Samples<keyof AppointmentsRouteParams> = {
  'step-one': { state },
  'step-two': { state },
  'step-three': { state },
  'step-four': { state },
  'step-five': { state, worksWithoutData: true },
  'step-six': { state },
};
