/*
 * Describes the sport records as valibot schemas and derives the TypeScript types from them. The
 * schemas build on each other by spreading entries: named gives id and name, club and location
 * extend it, and the detail schemas extend those. Fields wrapped in lenient may be unusable
 * without costing the whole record.
 */
import * as v from 'valibot';

import type { SportBranch, SportClub } from '@/shared/records/sport';
import { lenient, listOf, optionalText, textOrNumber } from '@/shared/responseSchema';

import { branchIcon } from './branchIcons';

/**
 * Numbers come out as text, so 7 becomes "7" and ids can be compared with ===. An empty id is
 * rejected.
 */
export const id = v.pipe(textOrNumber, v.nonEmpty());
export const named = v.object({ id, name: v.string() });

/**
 * A branch contains branches, so v.lazy puts off the reference until parsing, when the constant
 * exists. The written type is needed because TypeScript can't infer a schema that refers to
 * itself.
 */
export const branch: v.GenericSchema<SportBranch> = v.object({
  ...named.entries,
  subBranches: lenient(listOf(v.lazy(() => branch))),
});

/**
 * The transform touches the outer record alone; sub-branches are parsed by the plain branch schema
 * and get no icon.
 */
export const branchWithIcon: v.GenericSchema<SportBranch> = v.pipe(
  branch,
  v.transform((record) => ({ ...record, icon: branchIcon(record.name) })),
);

const address = v.object({
  street: optionalText,
  houseNumber: lenient(textOrNumber),
  postalCode: lenient(textOrNumber),
  city: optionalText,
});

export const club = v.object({
  ...named.entries,
  availableSportBranches: lenient(listOf(branchWithIcon)),
  isGSport: lenient(v.boolean()),
}) satisfies v.GenericSchema<SportClub>;

export const location = v.object({ ...named.entries, type: optionalText, address: lenient(address) });

export const clubDetails = v.object({
  ...club.entries,
  contactInfo: lenient(v.object({ telephone: optionalText, email: optionalText, website: optionalText })),
  socialMedia: lenient(v.object({ facebook: optionalText, twitter: optionalText, linkedIn: optionalText })),
  locations: lenient(listOf(location)),
  isMemberOf: lenient(listOf(v.string())),
  registeredOfficeAddress: lenient(address),
  contactAddress: lenient(address),
  foundingDate: optionalText,
  legalForm: optionalText,
});

const locationProperty = v.object({
  ...named.entries,
  value: lenient(v.union([v.number(), v.boolean(), v.string()])),
  suffix: optionalText,
});

/**
 * A domain needs a name to be kept, but it may lack a usable id.
 */
export const locationDetails = v.object({
  ...location.entries,
  website: optionalText,
  domain: lenient(v.object({ id: lenient(id), name: v.string() })),
  clubs: lenient(listOf(club)),
  additionalProperties: lenient(listOf(locationProperty)),
});

export const domainDetails = v.object({ clubs: listOf(club), locations: listOf(location) });

/**
 * Inferred from the schemas, so a changed field shows up in the types at once.
 */
export type Named = v.InferOutput<typeof named>;
export type SportTargetAudience = Named;
export type SportLocationType = Named;
export type SportAddress = v.InferOutput<typeof address>;
export type SportLocation = v.InferOutput<typeof location>;
export type SportLocationProperty = v.InferOutput<typeof locationProperty>;
export type SportClubDetails = v.InferOutput<typeof clubDetails>;
export type SportLocationDetails = v.InferOutput<typeof locationDetails>;
export type SportDomainDetails = v.InferOutput<typeof domainDetails>;
