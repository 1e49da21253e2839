// Records of the backend that more than one floor names, each with the fields the app reads.

export type UitPasCard = {
  number?: string;
  /** "BLOCKED" marks a blocked card. */
  status: string;
  validUntil?: string;
  infoUrl?: string;
  region?: string;
};

export type UitPasRecord = { cards?: UitPasCard[]; points?: number; cardHolder?: string };

/** A subject for which the municipality gives appointments; `productId` holds a whole number. */
export type AppointmentProduct = { productId: string; productDesc?: string };

export type AppointmentLocation = { locationID: string; locationDesc?: string };

/** A form of the web application that a citizen can fill in from the app. */
export type ServiceRequest = {
  links?: { embed?: string; ssoTokenRegistrationApi?: string };
  sso?: { audience?: string };
};
