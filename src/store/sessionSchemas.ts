import * as v from 'valibot';

import { lenient, listOf, optionalText } from '@/shared/responseSchema';

/** Seconds since the epoch. */
const expiresAt = lenient(v.number());
const flag = lenient(v.boolean());

const tokenSet = v.looseObject({
  refreshToken: optionalText,
  expiresAt,
  /** Added by the app, in seconds by the phone's clock. */
  receivedAt: lenient(v.number()),
});
const accessToken = v.looseObject({ accessToken: v.pipe(v.string(), v.nonEmpty()), expiresAt });
export const tokenResponseSchema = v.object({ tokenSet, token: accessToken });

export type TokenSet = v.InferOutput<typeof tokenSet>;
export type AccessToken = v.InferOutput<typeof accessToken>;
export type TokenResponse = v.InferOutput<typeof tokenResponseSchema>;

const person = v.looseObject({
  firstNames: lenient(listOf(v.string())),
  lastNames: lenient(listOf(v.string())),
  usedFirstName: optionalText,
  age: lenient(v.number()),
  is18Plus: flag,
  /** `id` is the national register number: never log it. */
  registration: lenient(v.looseObject({ id: optionalText })),
  canBeReachedAt: lenient(v.looseObject({ email: optionalText, phone: optionalText })),
  photos: lenient(v.looseObject({ profilePhoto: optionalText })),
  eboxActive: flag,
  serviceVouchersClosedUserGroupActive: flag,
});

export type Person = v.InferOutput<typeof person>;

/** Any one field may be missing, but a record that identifies nobody is not a person. */
export const personSchema = v.pipe(
  person,
  v.check(({ registration, firstNames, lastNames }) =>
    Boolean(registration?.id || firstNames?.length || lastNames?.length),
  ),
);

export const sessionSchema = v.looseObject({
  oidc: v.optional(tokenSet),
  auth: v.optional(accessToken),
  person: v.optional(person),
  refreshTokenExpiresAt: v.optional(v.number()),
});
