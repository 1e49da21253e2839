import * as v from 'valibot';

import { lenient } from '@/shared/responseSchema';

const text = lenient(v.pipe(v.string(), v.nonEmpty()));
/** The parser of a query reads a bare plus as a space. This restores it where no space can be. */
const textWithPlus = (misread: RegExp) =>
  v.pipe(
    text,
    v.transform((value) => value?.replace(misread, '+')),
  );
const contactSharingParams = v.object({
  firstName: text,
  lastName: text,
  email: textWithPlus(/(?<=\S) (?=\S+@)/),
  phone: textWithPlus(/^ (?=[1-9])/),
  organisation: text,
  function: text,
  note: text,
});
export type ContactSharingParams = v.InferOutput<typeof contactSharingParams>;

/** The link's known params that are strings. */
export const readParams = (params: object = {}) => v.parse(contactSharingParams, params);

/** What the citizen chooses from; "name" stands for the first and the last name. */
export const fields = ['name', 'email', 'phone', 'organisation', 'function', 'note'] as const;
export type Field = (typeof fields)[number];

export const fullName = ({ firstName, lastName }: ContactSharingParams) =>
  [firstName, lastName].filter(Boolean).join(' ');

export const valueOf = (info: ContactSharingParams, field: Field) =>
  field === 'name' ? fullName(info) : info[field];

/** Choosing none of the fields that the link carries means all. */
export function chosenInfo(info: ContactSharingParams, choice: readonly Field[]): ContactSharingParams {
  if (!choice.some((field) => valueOf(info, field))) return info;
  const isChosen = (key: string) =>
    choice.includes(key === 'firstName' || key === 'lastName' ? 'name' : (key as Field));
  return Object.fromEntries(Object.entries(info).filter(([key]) => isChosen(key)));
}

export const toggleField = (choice: readonly Field[], field: Field) =>
  choice.includes(field) ? choice.filter((other) => other !== field) : [...choice, field].sort();
