export type UitPasCard = {
  number?: string;
  /** "BLOCKED" marks a blocked card. */
  status: string;
  validUntil?: string;
  infoUrl?: string;
  region?: string;
};

export type UitPasRecord = {
  cards?: UitPasCard[];
  points?: number;
  cardHolder?: string;
  /** These two are stored as they come, and never read. */
  info?: string;
  lastUpdated?: unknown;
};

export type CardType = 'library' | 'recycleParc' | 'idCard' | 'uitpas' | 'other';

/** Only `path`, a file URL, is read. Other fields are stored as they came. */
export type WalletCardPhoto = { path: string; mime?: string; height?: number; width?: number; size?: number };

/** A card as it is stored, as JSON under its id. */
export type WalletCardRecord = {
  images?: WalletCardPhoto[];
  /** A `CardType`, unless another version of the app wrote it. */
  cardType?: string;
  usesBarcode?: boolean;
  barcode?: string;
  /** The barcode's symbology; "code128" when absent. */
  format?: string;
  title?: string;
  /** When it was last saved, in ISO 8601. */
  date?: string;
  comment?: string;
};

export type WalletCard = WalletCardRecord & { id: string };
