import { openStore } from '../storage';

type Listener = (event: { value: unknown }) => void;

jest.mock('expo', () => ({ reloadAppAsync: async () => undefined }));

/** The pending shared files. The system returns each only once. */
const mockWaiting: object[] = [];
jest.mock('expo-share-intent', () => {
  let listener: Listener;
  return {
    getShareExtensionKey: () => 'key',
    parseShareIntent: (value: unknown) => value,
    ShareIntentModule: {
      addListener: (_: string, added: Listener) => ((listener = added), { remove() {} }),
      getShareIntent: async () => listener({ value: { files: mockWaiting.splice(0) } }),
      clearShareIntent() {},
    },
  };
});

/** Runs the app until it restarts, and returns the name of the shared file that it opened. */
async function run({ restartsAfter }: { restartsAfter: number }) {
  let opened: string | undefined;
  await jest.isolateModulesAsync(async () => {
    const { restartApp } = jest.requireActual<typeof import('../restart')>('../restart');
    jest.requireActual('../restart/start');
    opened = (await jest.requireActual<typeof import('.')>('.').initialShare())?.fileName;
    jest.advanceTimersByTime(restartsAfter);
    restartApp();
  });
  return opened;
}

beforeEach(() => {
  jest.useFakeTimers();
  openStore('start').clear();
});

test('a shared PDF survives a restart during the start, but not a later one', async () => {
  mockWaiting.push({ path: 'file:///brief.pdf', fileName: 'brief.pdf', mimeType: 'application/pdf' });
  expect([
    await run({ restartsAfter: 2000 }),
    await run({ restartsAfter: 60_000 }),
    await run({ restartsAfter: 2000 }),
  ]).toEqual(['brief.pdf', 'brief.pdf', undefined]);
});

test('a shared file that is not a PDF is not opened', async () => {
  mockWaiting.push({ path: 'file:///foto.png', fileName: 'foto.png', mimeType: 'image/png' });
  expect(await run({ restartsAfter: 2000 })).toBeUndefined();
});
