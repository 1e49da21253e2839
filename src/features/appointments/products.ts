import type { AppointmentProduct } from '@/shared/records/appointments';

const DEFAULT_PERSON_LIMIT = 10;

export const productIdsOf = (products: AppointmentProduct[]) => products.map(({ productId }) => productId);

export const uniqueProducts = (products: AppointmentProduct[]) => [
  ...new Map(products.map((product) => [product.productId, product])).values(),
];

/** The number of persons by product id. */
export function productIdsCount(products: AppointmentProduct[]) {
  const counts = new Map<string, number>();
  for (const { productId } of products) counts.set(productId, (counts.get(productId) ?? 0) + 1);
  return counts;
}

export const isChosen = (product: AppointmentProduct, chosen: AppointmentProduct[]) =>
  chosen.some(({ productId }) => productId === product.productId);

export const withoutChosen = (offered: AppointmentProduct[] | undefined, chosen: AppointmentProduct[]) =>
  (offered ?? []).filter((product) => !isChosen(product, chosen));

export const searchProducts = (products: AppointmentProduct[], search: string) =>
  products.filter(({ productDesc = '' }) => productDesc.toLowerCase().includes(search.toLowerCase()));

/** Undefined for a product without a usable limit, which is booked for one person. */
export function personLimit({ productMaxCountForEvent }: AppointmentProduct) {
  const limit = parseInt(String(productMaxCountForEvent), 10);
  return Number.isNaN(limit) ? undefined : limit || DEFAULT_PERSON_LIMIT;
}

/** The HTML that says what to bring; undefined when there is none or it isn't Base64. */
export function decodeRequisites([encoded]: string[] = []) {
  if (!encoded) return undefined;
  try {
    return new TextDecoder().decode(Uint8Array.from(atob(encoded), (char) => char.charCodeAt(0)));
  } catch {
    return undefined;
  }
}
