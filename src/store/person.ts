// The browser tests load this file in plain Node, which knows no "@/": import types only.
import type { AccessToken, Person, TokenSet } from './sessionSchemas';

export type { UserAddress } from '@/shared/records/address';
export type { AccessToken, Person, TokenResponse } from './sessionSchemas';

export type LoginMethod = 'itsme' | 'csamtotp' | 'csamsms';

export type Session = {
  oidc?: TokenSet;
  auth?: AccessToken;
  person?: Person;
  /** Milliseconds since the epoch; after it the citizen must sign in again. */
  refreshTokenExpiresAt?: number;
};

/** Adds what the app derives from the backend's record. */
export const withDerivedFields = (person: Person): Person => ({
  ...person,
  usedFirstName: person.usedFirstName || person.firstNames?.[0] || '',
  is18Plus: (person.age ?? 0) >= 18,
});
