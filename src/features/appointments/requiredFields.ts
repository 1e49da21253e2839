import type { PersonalInfo } from '@/store';

export type PersonalField = keyof PersonalInfo;

/** A separate street name replaces the one-line address. */
export const withOneAddressForm = (fields: string[]) =>
  fields.includes('streetName') ? fields.filter((field) => field !== 'address') : fields;

const alwaysShown: PersonalField[] = [
  'firstName',
  'lastName',
  'email',
  'phoneNumber',
  'dateOfBirth',
  'remarks',
];

/** `listed` is what the backend requires for the chosen products. */
export const isShown = (field: PersonalField, listed: string[]) =>
  alwaysShown.includes(field) || listed.includes(field);

export const isRequired = (field: PersonalField, listed: string[]) =>
  field === 'lastName' || (field !== 'remarks' && listed.includes(field));
