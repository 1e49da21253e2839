/** Something other than a collection, such as a repair café. Its `logo` is a key of `fractionIcons`. */
export type IconFraction = { name: string; logo: string };

/** A kind of waste. Its `logo` is the name of an icon. */
export type WasteFraction = IconFraction & {
  color: string;
  onRequest?: boolean;
  description?: string;
  additionalInformationLink?: string;
  requestPhone?: string;
  requestUrl?: string;
};

/** One fraction on one day. `date` is formatted for display. */
export type CollectionDetail = WasteFraction & { exceptional?: boolean; date: string; remark?: string };
