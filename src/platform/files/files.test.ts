import { Directory, File } from 'expo-file-system';

import { copyFile, DOCUMENT_DIR, download, listFolder, readFile, toFileUrl, toPath, writeFile } from '.';

const readText = async (path: string) => new TextDecoder().decode(await readFile(path));

test.each([
  ['file:///a/100%25%20%C3%A9+b.pdf', '/a/100% é+b.pdf'],
  ['file:///a/100% é.pdf', '/a/100% é.pdf'],
  ['file:/a/b.pdf', '/a/b.pdf'],
  ['/a/%20#?.pdf', '/a/%20#?.pdf'],
  ['content://media/a%2Fb', 'content://media/a%2Fb'],
])('%s is decoded once and round-trips', (location, path) => {
  expect(toPath(location)).toBe(path);
  expect(toPath(toFileUrl(location))).toBe(path);
});

test('a file is replaced only on request, and not by a copy that fails', async () => {
  const path = `${DOCUMENT_DIR}/new/100% é+%20#.pdf`;
  await copyFile('data:application/pdf;base64,b2%0Axk', path);
  await expect(writeFile(path, 'new')).rejects.toThrow();
  await expect(copyFile(`${DOCUMENT_DIR}/missing`, path, { overwrite: true })).rejects.toThrow();
  expect(await readText(path)).toBe('old');

  await writeFile(path, 'new', { overwrite: true });
  expect(await readText(path)).toBe('new');
  expect(await listFolder(`${DOCUMENT_DIR}/new/`)).toMatchObject([{ filename: '100% é+%20#.pdf', path }]);
});

test("an iPhone's listing keeps the folder's own path, and has composed accents in its names", async () => {
  const path = `${DOCUMENT_DIR}/accents/Cafe\u0301.pdf`;
  await writeFile(path, 'menu');
  jest.spyOn(Directory.prototype, 'list').mockReturnValueOnce([new File(toFileUrl(`/private${path}`))]);
  expect(await listFolder(`${DOCUMENT_DIR}/accents/`)).toMatchObject([{ filename: 'Caf\u00e9.pdf', path }]);
});

describe('download', () => {
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  test('refuses an error page', async () => {
    jest.spyOn(globalThis, 'fetch').mockResolvedValue({ status: 401 } as Response);
    await expect(download('https://example.org/a.pdf')).rejects.toThrow('401');
  });

  test('gives up after 120 seconds, also when the body stalls', async () => {
    jest.useFakeTimers();
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, request) => {
      const stalled = new Promise((_resolve, reject) => request?.signal?.addEventListener('abort', reject));
      return { status: 200, arrayBuffer: () => stalled } as Response;
    });
    const failed = jest.fn();
    download('https://example.org/a.pdf').catch(failed);
    await jest.advanceTimersByTimeAsync(119_000);
    expect(failed).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1000);
    expect(failed).toHaveBeenCalled();
  });
});
