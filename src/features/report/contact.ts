import { GenericContactType } from '@/shared/enums';
import type { Person } from '@/store';

import type { ReportConfiguration } from './api';

export const emptyContact = {
  firstName: '',
  lastName: '',
  email: '',
  phone: '',
  street: '',
  houseNumber: '',
  /** The box number or addition. */
  index: '',
  postalCode: '',
  municipality: '',
};

/** Only the general report asks for the national register number. */
export type ContactField = keyof typeof emptyContact | 'rrn';
export type ContactDetails = typeof emptyContact & { rrn?: string; isPrefilled?: boolean };

/** The contact details that the session knows. */
const knownFrom = (person?: Person): Partial<Record<string, string>> => ({
  firstName: person?.usedFirstName,
  lastName: person?.lastNames?.join(' '),
  rrn: person?.registration?.id,
  email: person?.canBeReachedAt?.email,
  phone: person?.canBeReachedAt?.phone,
});

/** Fills what is empty with what the session knows, but only once: what the citizen clears stays empty. */
export function prefill<Details extends ContactDetails>(details: Details, person?: Person): Details {
  if (!person || details.isPrefilled) return details;
  const known = knownFrom(person);
  const filled = Object.entries(details).map(([name, value]) => [name, value || known[name] || value]);
  return { ...Object.fromEntries(filled), isPrefilled: true };
}

type Accepted = Pick<ReportConfiguration, 'contactType'> | undefined;

export const requiresSignIn = (configuration: Accepted) =>
  !!configuration?.contactType?.includes(GenericContactType.AUTHENTICATED);

export const isAnonymousOnly = (configuration: Accepted) =>
  configuration?.contactType?.length === 1 && configuration.contactType[0] === GenericContactType.ANONYMOUS;

/** The kind of a report that is not anonymous. */
export const namedContactType = (configuration: Accepted) =>
  requiresSignIn(configuration) ? GenericContactType.AUTHENTICATED : GenericContactType.USER_INPUT;

/** The most personal kind that the tenant accepts; undefined until the configuration has arrived. */
export function defaultContactType(configuration: Accepted) {
  if (!configuration) return;
  const named = namedContactType(configuration);
  const { contactType = [named] } = configuration;
  return contactType.includes(named) ? named : GenericContactType.ANONYMOUS;
}

/** The fields that hold the signed-in citizen's identity. One that the session couldn't fill stays editable. */
export function lockedFields(values: ContactDetails, person?: Person) {
  const known = knownFrom(person);
  return (['firstName', 'lastName', 'rrn'] as const).filter(
    (name) => known[name] && known[name] === values[name],
  );
}

/** The summary's lines by test id, without the empty ones. */
export function contactLines({ rrn, email, phone, ...contact }: ContactDetails) {
  const join = (...parts: string[]) => parts.filter(Boolean).join(' ');
  return Object.entries({
    firstAndLastName: join(contact.firstName, contact.lastName),
    rrn: rrn?.replace(/^(\d\d)(\d\d)(\d\d)(\d{3})(\d\d)$/, '$1.$2.$3-$4.$5'),
    email,
    phone,
    postalCodeAndMunicipality: join(contact.postalCode, contact.municipality),
    streetAndHouseNumber: join(contact.street, contact.houseNumber, contact.index),
  }).filter(([, line]) => line);
}
