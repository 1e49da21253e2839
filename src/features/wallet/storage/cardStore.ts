import * as v from 'valibot';

import { openStore } from '@/platform/storage';
import type { UitPasRecord, WalletCard } from '@/shared/records/wallet';
import { lenient, listOf, optionalText } from '@/shared/responseSchema';
import { ABSOLUTE_DOCUMENTS_PATH } from '@/shared/wallet';

import { WalletLogger } from '../logger';

/** Not encrypted: a key that is lost when a backup is restored would take the only copy of the cards with it. */
export const DIGITAL_WALLET_STORAGE = openStore('wallet.digital-wallet');

export const URI_PREFIX_FILE = 'file://';
const UITPAS_KEY = 'uitpas';

/** Every record as it is stored. One that is unreadable is skipped, and stays in the store. */
export function readRecords(): (Record<string, unknown> & { id: string })[] {
  return DIGITAL_WALLET_STORAGE.keys().flatMap((id) => {
    try {
      const record: unknown = JSON.parse(DIGITAL_WALLET_STORAGE.getString(id) ?? '{}');
      if (record && typeof record === 'object' && !Array.isArray(record)) return { ...record, id };
    } catch {
      // The parser's message quotes the record, which can hold a register number.
    }
    WalletLogger.error('Skipped an unreadable card record', id);
    return [];
  });
}

const formatNames: Record<number, string | undefined> = {
  1: 'code128',
  2: 'code39',
  16: 'datamatrix',
  32: 'ean13',
  64: 'ean8',
  256: 'qrcode',
};
/** Earlier versions stored a barcode's format as a number. */
export const formatName = (number: number) => formatNames[number];

const cardSchema = v.object({
  id: v.string(),
  images: lenient(listOf(v.looseObject({ path: v.string() }))),
  cardType: optionalText,
  usesBarcode: lenient(v.boolean()),
  barcode: optionalText,
  // Still a number until the migration has run.
  format: lenient(v.union([v.string(), v.pipe(v.number(), v.transform(formatName))])),
  title: optionalText,
  comment: optionalText,
  /** Of the leisure pass. */
  cards: lenient(v.array(v.unknown())),
});

/** On iOS the document directory moves with app updates, so only the file name of a stored path is reliable. */
const inCurrentFolder = (path: string) => URI_PREFIX_FILE + ABSOLUTE_DOCUMENTS_PATH + path.split('/').pop();

/** The cards, with the leisure pass among them. */
export const readCards = () =>
  v.parse(listOf(cardSchema), readRecords()).map((card) => ({
    ...card,
    images: card.images?.map((image) => ({ ...image, path: inCurrentFolder(image.path) })),
  }));

// The functions below throw when the store fails.

export const saveToDWStorage = ({ id, ...record }: WalletCard) =>
  DIGITAL_WALLET_STORAGE.set(id, JSON.stringify(record));

export function saveUitPasToDWStorage({ cards, info, cardHolder, lastUpdated, points }: UitPasRecord) {
  const record = { cardType: 'uitpas', title: 'UiTPAS', cards, info, cardHolder, lastUpdated, points };
  DIGITAL_WALLET_STORAGE.set(UITPAS_KEY, JSON.stringify({ ...record, date: new Date() }));
}

export const readUitPas = () => readRecords().find(({ id }) => id === UITPAS_KEY);

export const deleteUitPasFromDWStorage = () => DIGITAL_WALLET_STORAGE.delete(UITPAS_KEY);
