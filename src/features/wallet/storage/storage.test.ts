import * as files from '@/platform/files';
import { ABSOLUTE_DOCUMENTS_PATH, getFiles, walletFolder, type WalletKind } from '@/shared/wallet';

import { deleteCard, finishDeletes, saveCard } from './cards';
import { DIGITAL_WALLET_STORAGE, readCards } from './cardStore';
import { isPdf, renameDocument, saveDocument } from './documents';
import { MIGRATIONS_STORAGE, runWalletMigrations } from './migrations';

jest.mock('@/platform/uuid', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));
jest.mock('@/platform/files', () => ({ __esModule: true, ...jest.requireActual('@/platform/files') }));

const documents = walletFolder('documents');
const names = async (kind: WalletKind) =>
  (await getFiles(walletFolder(kind), kind)).map(({ filename }) => filename).sort();
const fail = () => {
  throw new Error('Full');
};
const failOnce = (operation: 'copyFile' | 'deleteFile') =>
  jest.spyOn(files, operation).mockRejectedValueOnce(new Error('Full'));

async function picked(name: string) {
  const path = `${files.CACHE_DIR}/${name}`;
  await files.writeFile(path, name, { overwrite: true });
  return { path: files.toFileUrl(path) };
}
const missing = { path: `${files.CACHE_DIR}/weg.jpg` };

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  DIGITAL_WALLET_STORAGE.clear();
  MIGRATIONS_STORAGE.clear();
  for (const { path } of await getFiles(`${files.DOCUMENT_DIR}/wallet/`, 'documents'))
    await files.deleteFile(path);
});

describe('cards', () => {
  async function storedCard() {
    await saveCard({ id: 'a', title: 'Oud', images: [await picked('voor.jpg')] });
    return readCards()[0]!.images!;
  }

  test('a card keeps the photos that could be copied, in order, and reports the others', async () => {
    const images = [await picked('100% kaart+.jpg'), missing, await picked('1234.png')];
    expect(await saveCard({ id: 'a', images })).toEqual({ hasAllPhotos: false });
    expect(readCards()[0]?.images).toEqual(
      ['a_0_kaart.jpg', 'a_2_.png'].map((name) => ({ path: `file://${ABSOLUTE_DOCUMENTS_PATH}${name}` })),
    );
    expect(await names('digital-wallet')).toEqual(['a_0_kaart.jpg', 'a_2_.png']);
  });

  test('with neither barcode nor photo nothing is written', async () => {
    await expect(saveCard({ id: 'a', images: [missing] })).rejects.toThrow();
    expect(readCards()).toEqual([]);
  });

  test('an edit replaces a photo', async () => {
    await saveCard({ id: 'a', images: [await picked('voor.jpg')] }, await storedCard());
    expect(await names('digital-wallet')).toEqual(['a_0_voor_1.jpg']);
  });

  test.each(['copy', 'write'])(
    'an edit whose %s fails leaves the card and its photo as they were',
    async (step) => {
      const stored = await storedCard();
      if (step === 'copy') failOnce('copyFile');
      else jest.spyOn(DIGITAL_WALLET_STORAGE, 'set').mockImplementationOnce(fail);
      await expect(
        saveCard({ id: 'a', barcode: '1', images: [await picked('nieuw.jpg')] }, stored),
      ).rejects.toThrow();
      expect(readCards()).toMatchObject([{ title: 'Oud', images: stored }]);
      expect(await names('digital-wallet')).toEqual(['a_0_voor.jpg']);
    },
  );

  test.each(['photo', 'record'])(
    'a card whose %s cannot be deleted stays whole, until a retry',
    async (part) => {
      const stored = await storedCard();
      if (part === 'photo') failOnce('deleteFile');
      else jest.spyOn(DIGITAL_WALLET_STORAGE, 'delete').mockImplementationOnce(fail);
      await expect(deleteCard('a', stored)).rejects.toThrow();
      await finishDeletes();
      expect(readCards()).toMatchObject([{ title: 'Oud', images: stored }]);
      expect(await names('digital-wallet')).toEqual(['a_0_voor.jpg']);
      await deleteCard('a', stored);
      expect([readCards(), await names('digital-wallet')]).toEqual([[], []]);
    },
  );

  test('the next start finishes a delete that was cut short, and deletes no other photo', async () => {
    const stored = await storedCard();
    await files.writeFile(`${ABSOLUTE_DOCUMENTS_PATH}lost_0_.jpg`, 'x');
    jest.spyOn(files, 'deleteFile').mockReturnValueOnce(new Promise(() => {}));
    void deleteCard('a', stored);
    expect(await names('digital-wallet')).toEqual(['a_0_voor.jpg', 'lost_0_.jpg']);
    await finishDeletes();
    expect(await names('digital-wallet')).toEqual(['lost_0_.jpg']);
  });

  test('unreadable records are skipped, and those of earlier versions understood', () => {
    const images = [null, { path: 'file:///old/c_0_.jpg' }];
    const records = { a: '{', b: 'null', c: JSON.stringify({ title: 5, format: 32, images }) };
    for (const [id, record] of Object.entries(records)) DIGITAL_WALLET_STORAGE.set(id, record);
    expect(readCards()).toEqual([
      { id: 'c', format: 'ean13', images: [{ path: `file://${ABSOLUTE_DOCUMENTS_PATH}c_0_.jpg` }] },
    ]);
  });
});

describe('documents', () => {
  test.each([
    ['SCAN.PDF', undefined, true],
    ['scan.pdf', 'application/octet-stream', true],
    ['scan', 'application/pdf', true],
    ['scan.pdf', 'image/heic', false],
    ['geenpdf', undefined, false],
  ])('%s of type %s is a PDF: %s', (name, mimeType, expected) =>
    expect(isPdf({ name, mimeType })).toBe(expected),
  );

  test('a rename that cannot delete the old file leaves no second one', async () => {
    const path = await saveDocument((await picked('a.png')).path, 'Scan 2024', 'documents');
    failOnce('deleteFile');
    await expect(renameDocument(path, 'Brief', 'documents')).rejects.toThrow();
    expect(await names('documents')).toEqual(['Scan.png']);
    await renameDocument(path, 'Scan 2', 'documents');
    expect(await names('documents')).toEqual(['Scan_1.png']);
  });
});

describe('migrations', () => {
  const hasRun = () => JSON.parse(MIGRATIONS_STORAGE.getString('migrations')!).hasRun;

  test('photos, formats and names are migrated once', async () => {
    await files.writeFile(`${ABSOLUTE_DOCUMENTS_PATH}Bibliotheekkaart gezin.jpg`, 'x');
    await files.writeFile(`${ABSOLUTE_DOCUMENTS_PATH}ean_0_.jpg`, 'x');
    for (const name of ['Brief_2023.pdf', 'Brief 2023.pdf', 'sub/a.b.c.pdf', 'Factuur-1.pdf', '___.pdf'])
      await files.writeFile(documents + name, 'x');
    const records = { broken: '{', ean: '{"format":32,"extra":1}', odd: '{"format":128}' };
    for (const [id, record] of Object.entries(records)) DIGITAL_WALLET_STORAGE.set(id, record);

    await runWalletMigrations();
    await runWalletMigrations();

    expect(hasRun()).toEqual(['wallet-v2', 'wallet-v2.1', 'wallet-v2.2']);
    expect(Object.keys(records).map(DIGITAL_WALLET_STORAGE.getString)).toEqual([
      '{',
      '{"format":"ean13","extra":1}',
      '{}',
    ]);
    const [card, ...others] = readCards().filter(({ images }) => images);
    expect([card, others]).toMatchObject([{ cardType: 'library', title: 'Bibliotheekkaart gezin' }, []]);
    expect(await names('digital-wallet')).toEqual(
      [`${card?.id}_0_Bibliotheekkaart gezin.jpg`, 'ean_0_.jpg'].sort(),
    );
    expect(await names('documents')).toEqual([
      'Brief 2023.pdf',
      'Brief 2023_1.pdf',
      'Factuur-1.pdf',
      '___.pdf',
      'a b c.pdf',
    ]);
  });

  test.each(['copyFile', 'deleteFile'] as const)(
    'after a failed %s the next start ends with one card',
    async (operation) => {
      await files.writeFile(`${ABSOLUTE_DOCUMENTS_PATH}scan.png`, 'x');
      failOnce(operation);
      await runWalletMigrations();
      expect(hasRun()).toEqual(['wallet-v2.1', 'wallet-v2.2']);
      expect(await names('digital-wallet')).toContain('scan.png');

      await runWalletMigrations();
      expect(hasRun()).toContain('wallet-v2');
      expect(readCards()).toMatchObject([{ cardType: 'other', title: 'scan' }]);
      expect(await names('digital-wallet')).toEqual([expect.stringMatching(/_0_scan\.png$/)]);
    },
  );
});
