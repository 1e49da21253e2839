/*
 * Builds the texts that describe clubs and locations, from one-line row labels to lists of
 * labelled facts. The functions are pure apart from looking up translations, and share the small
 * formatters for addresses and branches. Optional fields are the main concern: sentence and
 * clubFacts leave empty parts out, whereas addressFormatter keeps its fixed layout.
 */
import { translate } from '@/i18n';
import { DateFormats, formatDateFull } from '@/shared/dates';
import type { SportClub } from '@/shared/records/sport';

import type { SportAddress, SportClubDetails, SportLocation, SportLocationProperty } from './records';

export type DescriptionProperty = { id: string; label: string; a11yLabel: string; value: string };

/**
 * The defaults keep the word "undefined" out of the text, but the comma and spaces remain when a
 * part is missing.
 */
export const addressFormatter = ({
  street = '',
  houseNumber = '',
  postalCode = '',
  city = '',
}: SportAddress) => `${street} ${houseNumber}, ${postalCode} ${city}`;

/** A location's tile puts the city before the postal code. */
export const tileAddress = ({ street, houseNumber, city, postalCode }: SportAddress) =>
  [street, houseNumber, city, postalCode].filter(Boolean).join(' ');

export const branchLine = (club: SportClub) =>
  club.availableSportBranches?.map(({ name }) => name).join(', ') ?? '';

/**
 * Drops false, undefined and empty parts before joining, which lets callers write conditions
 * inline without leaving stray commas.
 */
const sentence = (...parts: (string | false | undefined)[]) => parts.filter(Boolean).join(', ');

/**
 * For Olympia with Judo and Dansen that is also a G-sport club, the Dutch result is "Olympia,
 * sporttak: Judo, Dansen, G-sportclub".
 */
export function clubLabel(club: SportClub) {
  const branches = branchLine(club);
  return sentence(
    club.name,
    branches && `${translate('sport:common.sportBranch')}: ${branches}`,
    club.isGSport && translate('sport:common.gSportClub'),
  );
}

export const locationLabel = ({ name, type, address }: SportLocation) =>
  sentence(name, type, address && addressFormatter(address));

/** One tile for each sub-branch that the club offers. */
export const offerTiles = ({ availableSportBranches = [] }: SportClub) =>
  availableSportBranches.flatMap(({ id, name, icon, subBranches = [] }) =>
    subBranches.map((subBranch) => ({
      id: `${id}-${subBranch.id}`,
      title: name,
      subtitle: subBranch.name,
      icon,
    })),
  );

/** The club's organisational details. */
export function clubFacts(club: SportClubDetails): DescriptionProperty[] {
  const { isMemberOf, registeredOfficeAddress, contactAddress, foundingDate, legalForm } = club;
  // The order here is the order on screen. "as const" keeps the ids as literal types, so the
  // translation keys built from them below stay literal too.
  const facts = [
    ['isMemberOf', isMemberOf?.join(', ')],
    ['registeredOfficeAddress', registeredOfficeAddress && addressFormatter(registeredOfficeAddress)],
    ['contactAddress', contactAddress && addressFormatter(contactAddress)],
    ['foundingDate', foundingDate && formatDateFull(foundingDate, DateFormats.FULL_DATE_DOTS)],
    ['legalForm', legalForm],
  ] as const;
  // The default turns undefined into an empty string and the filter then removes it; an empty
  // isMemberOf list joins to an empty string and goes the same way.
  return facts
    .map(([id, value = '']) => ({
      id,
      label: translate(`sport:sportClubs.detail.about.${id}.value`),
      a11yLabel: translate(`sport:sportClubs.detail.about.${id}.a11yLabel`),
      value,
    }))
    .filter(({ value }) => value);
}

/** A count of zero says nothing and is left out. */
export function locationFacts(properties: SportLocationProperty[] = []): DescriptionProperty[] {
  const yesOrNo = (value: boolean) =>
    value ? translate('common:general.yes') : translate('common:general.no');
  // The strict comparison removes the number 0 but keeps false, which becomes the word for no, and
  // the text "0".
  return properties
    .filter(({ value }) => value !== 0)
    .map(({ id, name, value = '', suffix }) => {
      // Booleans are translated and the rest is printed as it is: 12.5 with suffix "m" gives "12.5
      // m".
      const text = typeof value === 'boolean' ? yesOrNo(value) : String(value);
      return { id, label: name, a11yLabel: name, value: suffix ? `${text} ${suffix}` : text };
    });
}
