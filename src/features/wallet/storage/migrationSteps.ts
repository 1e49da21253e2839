import { translate } from '@/i18n';
import { deleteFile, type FileEntry, moveFile } from '@/platform/files';
import { createLogger } from '@/platform/log';
import { randomUUID } from '@/platform/uuid';
import {
  ABSOLUTE_DOCUMENTS_PATH,
  DIGITAL_WALLET,
  getFiles,
  getTitleFromFile,
  getUniqueFileNameForPath,
  walletFolder,
} from '@/shared/wallet';

import { saveCard } from './cards';
import { formatName, readCards, readRecords, saveToDWStorage } from './cardStore';

/** Don't log file names: the citizen chose them. */
export const MigrationsLogger = createLogger('MIGRATIONS');

/** Tries every item, and rejects afterwards if any has failed. */
async function migrateEach<Item>(items: Item[], migrate: (item: Item) => unknown) {
  const failures: unknown[] = [];
  for (const item of items) {
    try {
      await migrate(item);
    } catch (error) {
      failures.push(error);
    }
  }
  if (failures.length > 0) throw failures[0];
}

const guessCardType = (filename: string) =>
  (['library', 'recycleParc', 'idCard'] as const).find((type) =>
    filename.includes(translate(`wallet:addModal.addDigitalWallet.options.${type}`)),
  ) ?? 'other';

/** An earlier run may have stored the card and then failed to delete the loose photo. */
const hasCard = ({ filename, size, lastModified }: FileEntry) =>
  readCards().some(({ images }) =>
    images?.some(
      (image: Partial<FileEntry>) =>
        image.filename === filename && image.size === size && image.lastModified === lastModified,
    ),
  );

export async function turnLoosePhotosIntoCards() {
  const files = await getFiles(ABSOLUTE_DOCUMENTS_PATH, DIGITAL_WALLET);
  // The name of a card's photo always has an underscore.
  const loose = files.filter(({ filename }) => /(jpe?g|png)$/.test(filename) && !filename.includes('_'));
  await migrateEach(loose, async (file) => {
    if (!hasCard(file)) {
      await saveCard({
        id: randomUUID(),
        images: [file],
        cardType: guessCardType(file.filename),
        usesBarcode: false,
        barcode: '',
        format: 'code128',
        title: getTitleFromFile(file.filename),
        date: new Date(file.lastModified).toISOString(),
        comment: '',
      });
    }
    await deleteFile(file.path);
    MigrationsLogger.info('Migrated file: ', { size: file.size });
  });
}

export const nameNumericFormats = () =>
  migrateEach(readRecords(), (record) => {
    if (typeof record.format === 'number') saveToDWStorage({ ...record, format: formatName(record.format) });
  });

export async function cleanDocumentNames() {
  const folder = walletFolder('documents');
  await migrateEach(await getFiles(folder, 'documents'), async ({ filename, path }) => {
    const title = getTitleFromFile(filename);
    const extension = filename.slice(title.length + 1);
    const cleaned = title.replace(/[^A-Za-zÀ-ÖØ-öø-ÿ0-9\s-]/g, ' ');
    if (!extension || cleaned === title || !cleaned.trim()) return;
    const { destinationPath } = await getUniqueFileNameForPath(
      folder,
      cleaned.trim(),
      'documents',
      extension,
    );
    await moveFile(path, destinationPath);
    MigrationsLogger.info('Moved file: ', { extension });
  });
}
