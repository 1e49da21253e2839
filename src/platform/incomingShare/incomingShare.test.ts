import { Linking } from 'react-native';

import { CACHE_DIR, toFileUrl } from '../files';
import { openStore } from '../storage';

type Listener = (event: { value: unknown }) => void;

jest.mock('expo', () => ({ reloadAppAsync: async () => undefined }));

/** The pending shared files. The system returns each only once, for the share extension's link. */
const mockWaiting: object[] = [];
jest.mock('expo-share-intent', () => {
  let listener: Listener;
  return {
    getShareExtensionKey: () => 'key',
    parseShareIntent: (value: unknown) => value,
    ShareIntentModule: {
      addListener: (_: string, added: Listener) => ((listener = added), { remove() {} }),
      async getShareIntent(url: string) {
        if (!url.includes('#')) throw new Error('An iPhone crashes on this link');
        listener({ value: { files: mockWaiting.splice(0) } });
      },
      clearShareIntent() {},
    },
  };
});

/** Runs the app until it restarts, and returns the URL of the shared file that it opened. */
async function run({ restartsAfter }: { restartsAfter: number }) {
  let opened: string | undefined;
  await jest.isolateModulesAsync(async () => {
    const { restartApp } = jest.requireActual<typeof import('../restart')>('../restart');
    jest.requireActual('../restart/start');
    if (mockWaiting.length) {
      await jest.requireActual<typeof import('../files')>('../files').writeFile(inGroup, 'letter');
    }
    opened = (await jest.requireActual<typeof import('.')>('.').initialShare())?.url;
    jest.advanceTimersByTime(restartsAfter);
    restartApp();
  });
  return opened;
}

const inGroup = '/group/5F1C.pdf';
const inCache = toFileUrl(`${CACHE_DIR}/5F1C.pdf`);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('mijncivalto://dataUrl=key?nonce=1#file');
  openStore('start').clear();
});

test('a shared PDF moves to the cache, and survives a restart during the start, but not a later one', async () => {
  mockWaiting.push({ path: `file://${inGroup}`, fileName: 'brief.pdf', mimeType: 'application/pdf' });
  expect([
    await run({ restartsAfter: 2000 }),
    await run({ restartsAfter: 60_000 }),
    await run({ restartsAfter: 2000 }),
  ]).toEqual([inCache, inCache, undefined]);
});

test('a shared file that is not a PDF is not opened', async () => {
  mockWaiting.push({ path: 'file:///foto.png', fileName: 'foto.png', mimeType: 'image/png' });
  expect(await run({ restartsAfter: 2000 })).toBeUndefined();
});

test('a launch by another link asks for no share', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('mijncivalto://brievenbus');
  await run({ restartsAfter: 2000 });
});
