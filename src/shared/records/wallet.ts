export type UitPasCard = {
  number?: string;
  /** "BLOCKED" marks a blocked card. */
  status: string;
  validUntil?: string;
  infoUrl?: string;
  region?: string;
};

export type UitPasRecord = { cards?: UitPasCard[]; points?: number; cardHolder?: string };
