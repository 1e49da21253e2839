import { createHash } from 'node:crypto';

import { DOCUMENT_DIR, writeFile } from '@/platform/files';

import { getFiles, getSafeFileName, getUniqueFileNameForPath, isWalletFile, walletFolder } from '.';

const documents = walletFolder('documents');

beforeAll(async () => {
  for (const name of ['brief.pdf', 'sub/brief_1.pdf', 'foto.heic']) await writeFile(documents + name, 'x');
});

test('lists accepted files in subfolders too, and a missing folder as empty', async () => {
  const names = (await getFiles(documents, 'documents')).map(({ filename }) => filename);
  expect(names.sort()).toEqual(['brief.pdf', 'brief_1.pdf']);
  expect(await getFiles(walletFolder('certificates'), 'certificates')).toEqual([]);
});

test.each([
  ['brief', 'pdf', 'brief_2.pdf'],
  ['brief', 'jpeg', 'brief.jpeg'],
  ['foto', 'heic', 'foto_1.heic'],
])('a new %s.%s is stored as %s', async (name, extension, expected) => {
  const { destinationPath } = await getUniqueFileNameForPath(documents, name, 'documents', extension);
  expect(destinationPath).toBe(documents + expected);
});

test('a long name is cut to 255 bytes, of which an accented letter takes three on an iPhone', async () => {
  const letters = (count: number) => 'é'.repeat(count);
  for (const name of [`${letters(83)}.pdf`, `${letters(83)}_1.pdf`]) {
    const { destinationPath } = await getUniqueFileNameForPath(documents, letters(100), 'documents', 'pdf');
    expect(destinationPath).toBe(documents + name);
    await writeFile(destinationPath, 'x');
  }
});

test('paths outside the wallet are rejected', async () => {
  await expect(getUniqueFileNameForPath(documents, '../a', 'documents', 'pdf')).rejects.toThrow();
  expect(isWalletFile(`file://${documents}brief.pdf`)).toBe(true);
  expect(isWalletFile(`file://${documents}%2E%2E/%2E%2E/state`)).toBe(false);
  expect(isWalletFile(`${DOCUMENT_DIR}/state`)).toBe(false);
});

test("an item's subfolder is the MD5 digest of its id", () => {
  expect(walletFolder('documents', 'é-1')).toBe(
    `${documents}${createHash('md5').update('é-1').digest('hex')}/`,
  );
});

test.each([
  ['Brief 2023', 'Brief'],
  ['IMG_20230101_123456.jpg', 'IMG'],
  ['Reçu-B.pdf', 'ReçuBpdf'],
])('the safe name of %s is %s', (name, safe) => expect(getSafeFileName(name)).toBe(safe));
