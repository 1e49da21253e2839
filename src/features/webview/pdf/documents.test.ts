import type { PdfParams } from '@/routes/params/webview';
import { getFiles, walletFolder } from '@/shared/wallet';

import { saveToWallet } from './documents';
import { cleanTitle, nameInHeader } from './fileNames';

test.each([
  ['Aanslag 2026/één: A&B.pdf', 'Aanslag 2026 één  A B'],
  ['../../', 'document'],
])('the title %s is saved as %s', (title, name) => expect(cleanTitle(title)).toBe(name));

test.each([
  ['attachment; filename="Brief; juni.pdf"; size=3', 'Brief  juni'],
  ["attachment; FILENAME*=utf-8''Caf%C3%A9.pdf", 'Café'],
  ['attachment; filename=100% af.pdf', '100  af'],
  ['attachment; filename=""', 'document'],
  ['inline', 'document'],
])('the header %s names the file %s', (header, name) => expect(nameInHeader(header)).toBe(name));

test.each([
  ['certificates', 'Woonst', ['Woonst.pdf']],
  ['certificates', 'document.pdf', ['document.pdf', 'document_1.pdf']],
  ['documents', 'Woonst', ['Woonst.pdf', 'Woonst_1.pdf']],
] as const)('saving twice in %s as %s leaves %j', async (walletDir, title, names) => {
  const params = { url: '', title, walletDir, id: title, isOwnDownload: true };
  for (const byte of [1, 2]) await saveToWallet({ bytes: Uint8Array.of(byte) }, params);
  const files = await getFiles(walletFolder(walletDir, title), walletDir);
  expect(files.map(({ filename }) => filename).sort()).toEqual(names);
});

test.each(['certificates', '../..'])(
  'a PDF from outside for %s is saved as a document',
  async (walletDir) => {
    const params = { url: '', walletDir, id: walletDir, isOwnDownload: 'true' } as unknown as PdfParams;
    await saveToWallet({ bytes: Uint8Array.of(1) }, params);
    const files = await getFiles(walletFolder('documents', walletDir), 'documents');
    expect(files).toMatchObject([{ filename: 'document.pdf' }]);
  },
);
