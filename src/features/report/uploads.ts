// The two upload forms. Their part names differ, and names and order are what the backend expects.
import type { PickedPicture } from '@/platform/pickers';
import { GenericContactType, type RoadUser } from '@/shared/enums';
import type { CategoryId } from '@/shared/records/report';

import type { ContactDetails } from './contact';
import type { Coordinates, PlaceAddress } from './location';
import type { RdxReportState, ReportState } from './state';

export type TextPart = [name: string, value: string];

type Address = { street?: string; number?: string; box?: string; zipcode?: string; city?: string };

export type ReportUpload = {
  mainCategoryId?: CategoryId;
  subCategoryId?: CategoryId;
  subSubCategoryId?: CategoryId;
  description: string;
  contactType: GenericContactType;
  contact: {
    firstname: string;
    lastname: string;
    rrn?: string;
    email: string;
    phone: string;
    address: Address;
  };
  update: boolean;
  location: { coordinates?: Coordinates; address?: Address };
  images: PickedPicture[];
};

export type RdxUpload = {
  description: string;
  categories: RoadUser[];
  searchTerms?: string[];
  contact: Pick<ContactDetails, 'firstName' | 'lastName' | 'email' | 'phone'> & {
    address?: PlaceAddress & { box?: string };
  };
  replyEnabled: boolean;
  location?: { coordinates?: Coordinates; address?: PlaceAddress };
  images?: PickedPicture[];
};

const homeAddress = ({ street, houseNumber, index, municipality }: ContactDetails) => ({
  street,
  number: houseNumber,
  box: index,
  city: municipality,
});

export function toReportUpload(
  { personalDetails: details, location, ...report }: ReportState & { contactType: GenericContactType },
  usesRrn = false,
): ReportUpload {
  const { street, number, postalCode, city } = location?.address ?? {};
  return {
    ...report,
    contact: {
      firstname: details.firstName,
      lastname: details.lastName,
      rrn: usesRrn ? details.rrn : undefined,
      email: details.email.trim(),
      phone: details.phone,
      address: { ...homeAddress(details), zipcode: details.postalCode },
    },
    update: details.update,
    location: {
      coordinates: location && { lat: location.lat, lng: location.lng },
      address: city ? { street, number, zipcode: postalCode, city } : undefined,
    },
  };
}

export function toRdxUpload({ personalDetails: details, location, ...report }: RdxReportState): RdxUpload {
  const { firstName, lastName, email, phone, postalCode } = details;
  return {
    ...report,
    contact: {
      firstName,
      lastName,
      email: email.trim(),
      phone,
      address: { ...homeAddress(details), postalCode },
    },
    location: location && {
      coordinates: { lat: location.lat, lng: location.lng },
      address: location.address,
    },
  };
}

const part = (name: string, value?: string | number | boolean): TextPart => [name, String(value ?? '')];

/** "prefix[key]" for each key, a missing value as an empty text. No record gives no parts. */
const group = <Key extends string>(
  prefix: string,
  record: NoInfer<Partial<Record<Key, string | number>>> | undefined,
  keys: readonly Key[],
) => (record ? keys.map((key) => part(`${prefix}[${key}]`, record[key])) : []);

export function reportFields({ location, ...report }: ReportUpload): TextPart[] {
  const contact: Partial<ReportUpload['contact']> =
    report.contactType === GenericContactType.ANONYMOUS ? {} : report.contact;
  const addressKeys = ['street', 'number', 'box', 'zipcode', 'city'] as const;
  return [
    part('mainCategoryId', report.mainCategoryId),
    part('subCategoryId', report.subCategoryId),
    part('subSubCategoryId', report.subSubCategoryId),
    part('description', report.description),
    part('contactType', report.contactType),
    ...group('contact', contact, ['firstname', 'lastname', 'rrn', 'email', 'phone']),
    part('update', report.update),
    ...group('location[coordinates]', location.coordinates, ['lat', 'lng']),
    ...group('location[address]', location.address, addressKeys),
    ...group('contact[address]', contact.address ?? {}, addressKeys),
  ];
}

export const rdxFields = ({ contact, location, searchTerms = [], ...report }: RdxUpload): TextPart[] => [
  part('description', report.description),
  ...report.categories.map((name) => part('categories[]', name)),
  ...searchTerms.map((term) => part('searchTerms[]', term)),
  ...group('contact', contact, ['firstName', 'lastName', 'email', 'phone']),
  ...group('contact[address]', contact.address, ['street', 'number', 'box', 'postalCode', 'city']),
  part('replyEnabled', report.replyEnabled),
  ...group('location[coordinates]', location?.coordinates, ['lat', 'lng']),
  ...group('location[address]', location?.address, ['street', 'number', 'postalCode', 'city']),
];
