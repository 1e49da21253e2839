import ShareSheet from 'react-native-share';

import { CACHE_DIR, DOCUMENT_DIR, fileExists, readFile, toPath, writeFile } from '../files';
import { shareFiles } from '.';

test('the sheet gets named copies from the cache, which are removed afterwards', async () => {
  const location = `${DOCUMENT_DIR}/stored.jpg`;
  await writeFile(location, 'photo');
  const received: [path: string, text: string][] = [];
  jest.mocked(ShareSheet.open).mockImplementation(async ({ urls = [] }) => {
    for (const url of urls) received.push([toPath(url), new TextDecoder().decode(await readFile(url))]);
    return { success: false, message: '' };
  });

  await shareFiles([
    { name: '../é.jpg', type: 'image/jpeg', location },
    { name: '../é.jpg', type: 'image/jpeg', content: 'barcode' },
    { name: `${'é'.repeat(100)}.pdf`, type: 'application/pdf', content: 'letter' },
  ]);

  expect(received).toEqual([
    [`${CACHE_DIR}/outbox/0/.. é.jpg`, 'photo'],
    [`${CACHE_DIR}/outbox/1/.. é.jpg`, 'barcode'],
    // The longest name that an iPhone can store.
    [`${CACHE_DIR}/outbox/2/${'é'.repeat(83)}.pdf`, 'letter'],
  ]);
  expect(await fileExists(received[0]![0])).toBe(false);
  expect(await fileExists(location)).toBe(true);
});
