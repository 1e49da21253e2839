export type LocationParts = { address?: string; postalCode?: string; city?: string };

/** "Markt 1, 9995 Korvaal", without the parts that are missing; undefined when all are. */
export function formatLocation({ address, postalCode, city }: LocationParts) {
  const place = [postalCode, city].filter(Boolean).join(' ');
  return [address, place].filter(Boolean).join(', ') || undefined;
}
