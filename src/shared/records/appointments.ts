/** A subject for which the municipality gives appointments; `productId` holds a whole number. */
export type AppointmentProduct = {
  productId: string;
  productDesc?: string;
  /** The maximum number of persons in one appointment. */
  productMaxCountForEvent?: string | number;
};

/** Up to three opening periods, as date-times. */
type OpeningHours = Partial<Record<`${'from' | 'till'}Time${1 | 2 | 3}`, string>>;

export type AppointmentLocation = {
  locationID: string | number;
  locationDesc?: string;
  address?: string;
  postalCode?: string;
  city?: string;
  locationOpeningHours?: OpeningHours[];
};
