import { Linking } from 'react-native';

jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: async () => undefined }));

const link = 'mijncivalto://brievenbus';

/** Reloads the modules, as a restart does, and returns the initial URL. */
async function run({ restartsAfter }: { restartsAfter: number }) {
  let opened: string | null = null;
  await jest.isolateModulesAsync(async () => {
    const { initialLink } = jest.requireActual<typeof import('../links')>('../links');
    const { restartApp } = jest.requireActual<typeof import('.')>('.');
    opened = await initialLink();
    jest.advanceTimersByTime(restartsAfter);
    restartApp();
  });
  return opened;
}

test('the launch link is reopened after an early restart, but not after a late one', async () => {
  jest.useFakeTimers();
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
  expect([
    await run({ restartsAfter: 2000 }),
    await run({ restartsAfter: 60_000 }),
    // The app of another tenant fetches its configuration and restarts once more.
    await run({ restartsAfter: 2000 }),
    await run({ restartsAfter: 2000 }),
  ]).toEqual([link, link, null, null]);
});
