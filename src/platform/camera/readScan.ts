import type { Scan } from './types';

/**
 * Both systems report an EAN-13 that starts with 0 as the 12 digits of a UPC-A. Drawn from those, it would get a
 * second check digit and become another number. Android's `data` is a display text that can omit parts of `raw`.
 */
export function readScan({ type, data, raw }: Scan & { raw?: string }): Scan {
  const content = raw || data;
  const isUpc = (type === 'upc_a' || type === 'ean13') && /^\d{12}$/.test(content);
  return isUpc ? { type: 'ean13', data: `0${content}` } : { type, data: content };
}
