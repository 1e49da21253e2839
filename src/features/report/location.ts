import type { MapPoint } from '@/platform/map';

export type Coordinates = { lat: number; lng: number };
export type PlaceAddress = { street?: string; number?: string; postalCode?: string; city?: string };
/** A chosen point with its reverse-geocoded address. */
export type ReportLocation = Coordinates & { address: PlaceAddress };

export const toMapPoint = ({ lat, lng }: Coordinates): MapPoint => ({ latitude: lat, longitude: lng });

/** "Markt 1", or "Markt" without a house number. */
export const streetLine = ({ street, number }: PlaceAddress) => [street, number].filter(Boolean).join(' ');

/** "Markt 1, 9995 Korvaal". The road report also sends this as a search term, so a missing part keeps its space. */
export const addressText = ({ street = '', number = '', postalCode = '', city = '' }: PlaceAddress) =>
  `${street} ${number}, ${postalCode} ${city}`;
