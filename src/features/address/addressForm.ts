import type { UserAddress } from '@/store';

export const emptyAddress: UserAddress = {
  street: '',
  number: '',
  index: '',
  postalCode: '',
  municipality: '',
  municipalityId: '',
  streetId: '',
};

/** Applies a chosen search result. Another postal code or municipality clears the other fields. */
export function applyChoice(address: UserAddress, choice: Partial<UserAddress>): UserAddress {
  const { postalCode = address.postalCode, municipality = address.municipality } = choice;
  const isSamePlace = postalCode === address.postalCode && municipality === address.municipality;
  return { ...(isSamePlace ? address : emptyAddress), ...choice };
}

export const isComplete = ({ postalCode, street, number }: UserAddress) => !!(postalCode && street && number);

/** "NOORD-OOST" becomes "Noord-Oost". */
const formatCityName = (name: string) =>
  name
    .split('-')
    .map((part) => part.charAt(0) + part.slice(1).toLocaleLowerCase())
    .join('-');

const placeSeparator = ' - ';

export const formatPostalCodeAndMunicipality = ({
  postalCode,
  municipality,
}: Pick<UserAddress, 'postalCode' | 'municipality'>) =>
  postalCode + placeSeparator + formatCityName(municipality);

/** The text of a chosen place; empty without one. */
export const formatPlace = (address: UserAddress) =>
  address.postalCode && address.municipality ? formatPostalCodeAndMunicipality(address) : '';

/** What to search for in a text such as "9995 - Korvaal". */
export const placeSearchOf = (text: string) => text.split(placeSeparator)[0]!;

/** The trailing space makes "12 B" differ from a chosen "12 B ", so typing it starts a search. */
export function formatNumberAndIndex(number?: string, index?: string) {
  if (!number) return '';
  return index ? `${number} ${index} ` : number;
}

export function parseNumberAndIndex(text: string) {
  const [number, index] = text.trimStart().split(/ +/);
  return { number, index };
}
