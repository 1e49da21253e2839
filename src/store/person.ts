export type LoginMethod = 'itsme' | 'csamtotp' | 'csamsms';

/** `expiresAt` counts seconds since 1970. */
export type TokenSet = { refreshToken?: string; expiresAt?: number };
export type AccessToken = { accessToken: string; expiresAt?: number };
export type TokenAnswer = { tokenSet: TokenSet; token: AccessToken };

export type Person = {
  firstNames?: string[];
  lastNames?: string[];
  usedFirstName?: string;
  age?: number;
  is18Plus?: boolean;
  /** `id` is the national register number: never log it. */
  registration?: { id?: string };
  canBeReachedAt?: { email?: string; phone?: string };
  photos?: { profilePhoto?: string };
  eboxActive?: boolean;
  serviceVouchersClosedUserGroupActive?: boolean;
};

export type Session = {
  oidc?: TokenSet;
  auth?: AccessToken;
  person?: Person;
  /** Milliseconds since 1970; from then on the citizen has to sign in again. */
  refreshTokenExpiresAt?: number;
};

export type UserAddress = {
  street: string;
  number: string;
  index: string;
  postalCode: string;
  municipality: string;
  municipalityId: string;
  streetId: string;
};

/** Adds what the app derives from the backend's record. */
export const withDerivedFields = (person: Person): Person => ({
  ...person,
  usedFirstName: person.usedFirstName || person.firstNames?.[0] || '',
  is18Plus: (person.age ?? 0) >= 18,
});
