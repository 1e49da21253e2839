import type { Person, UserAddress } from '@/store/person';

import type { Call } from '../routing.ts';
import { remembered } from '../state.ts';
import { readBearer } from '../tokens.ts';

export type Citizen = { person: Person; address: UserAddress };

// The register numbers have valid check digits, and 00 (unknown) for the month and day of birth.
const people = {
  anna: {
    person: {
      firstNames: ['Anna', 'Elisabeth'],
      lastNames: ['Peeters'],
      usedFirstName: 'Anna',
      age: 38,
      registration: { id: '88000000104' },
      canBeReachedAt: { email: 'anna.peeters@example.org', phone: '+32470000101' },
      eboxActive: true,
      serviceVouchersClosedUserGroupActive: false,
    },
    address: {
      street: 'Lindelaan',
      number: '12',
      index: '',
      postalCode: '9995',
      municipality: 'Korvaal',
      municipalityId: '49001',
      streetId: '1001',
    },
  },
  jonas: {
    person: {
      firstNames: ['Jonas'],
      lastNames: ['El Amrani', 'Claes'],
      usedFirstName: '',
      age: 17,
      registration: { id: '09000000222' },
      canBeReachedAt: { email: 'jonas@example.org', phone: '' },
      eboxActive: false,
      serviceVouchersClosedUserGroupActive: false,
    },
    address: {
      street: 'Kerkstraat',
      number: '7',
      index: '3',
      postalCode: '9996',
      municipality: 'Korvaal',
      municipalityId: '49001',
      streetId: '1002',
    },
  },
  maria: {
    person: {
      firstNames: ['Maria-Magdalena', 'Josephina', 'Wilhelmina'],
      lastNames: ['Vandenbroucke-Vanderstraeten'],
      usedFirstName: 'Maria-Magdalena',
      age: 82,
      registration: { id: '44000000348' },
      canBeReachedAt: { email: '', phone: '+3290000303' },
      eboxActive: false,
      serviceVouchersClosedUserGroupActive: true,
    },
    address: {
      street: 'Burgemeester Van Ackerbroeckplein',
      number: '104',
      index: '0203',
      postalCode: '9995',
      municipality: 'Korvaal',
      municipalityId: '49001',
      streetId: '1003',
    },
  },
} satisfies Record<string, Citizen>;

export type CitizenName = keyof typeof people;

export const citizens: Record<CitizenName, Citizen> = people;

export const fullName = ({ person }: Citizen) =>
  [person.usedFirstName || person.firstNames?.[0], ...(person.lastNames ?? [])].join(' ');

/** The citizen who sent the request. Rejects the request when nobody is signed in. */
export const signedIn = (call: Pick<Call, 'headers'>) => citizens[readBearer('access', call).sub];

/** Like `remembered`, with separate state for each citizen. Reading it refuses a call that isn't signed in. */
export function rememberedPerCitizen<State extends object>(create: (name: CitizenName) => State) {
  const states = remembered((): Partial<Record<CitizenName, State>> => ({}));
  return (call: Pick<Call, 'headers'>): State => {
    const name = readBearer('access', call).sub;
    return (states()[name] ??= create(name));
  };
}
