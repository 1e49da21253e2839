// Runs the whole app as Android and as iOS: the real entry, navigation and phone side of `platform`, against the local
// backend. The tests share one running app, in order.
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { globSync } from 'node:fs';
import { resolve } from 'node:path';

import { fireEvent, render, screen, waitFor } from '@testing-library/react-native/pure';
import type { ComponentType } from 'react';
import { AccessibilityInfo, AppRegistry, Linking, NativeModules, View } from 'react-native';

import type { StoredState } from '../samples/types';
import { navigateArgs, tours, type TourStop } from '../screenTable';
import { comesToRest, nativeFaults } from './inspect';

// The app reads its settings when it loads, so none of it can be imported before the backend has a port.
const load = jest.requireActual;
const navigation = () => load<typeof import('@/routes/openRoute')>('@/routes/openRoute').navigationRef;
const store = () => load<typeof import('@/store')>('@/store').store;

let backend: ChildProcess;
let origin: string;
let App: ComponentType;
const faults = new Set<string>();
const patience = { timeout: 30_000 };

beforeAll(async () => {
  backend = spawn(process.execPath, ['local-backend/main.ts'], { env: { ...process.env, PORT: '0' } });
  [origin] = /http\S+/.exec(String(await once(backend.stdout!, 'data')))!;
  process.env.EXPO_PUBLIC_ORIGIN = origin;

  for (const level of ['error', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation((...parts) => void faults.add(parts.join(' ')));
  }
  // Skips the splash animation.
  jest.mocked(AccessibilityInfo.isReduceMotionEnabled).mockResolvedValue(true);
  jest.mocked(Linking.addEventListener).mockImplementation(() => ({ remove() {} }) as never);
  // Without `act`, React schedules its work as it does on a phone.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });

  const register = jest.spyOn(AppRegistry, 'registerComponent');
  load('../../index');
  App = register.mock.calls.findLast(([name]) => name === 'main')![1]();
});

afterAll(() => backend.kill());

afterEach(() => {
  const found = [...faults].filter((text) => !text.includes('not wrapped in act'));
  faults.clear();
  expect(found).toEqual([]);
});

async function inspect(place: string) {
  if (!(await comesToRest())) faults.add(`${place}: the app keeps rendering while idle`);
  for (const fault of nativeFaults(screen.toJSON())) faults.add(`${place}: ${fault}`);
}

/** The library's stack has its screens only while the cached response says that the profile is linked. */
async function refetchLibraryConnection() {
  const { hasConnection } = load<typeof import('@/store')>('@/store').cultureConnectApi.endpoints;
  await store().dispatch(hasConnection.initiate(undefined, { forceRefetch: true, subscribe: false }));
  await comesToRest();
}

/** No action can set an arbitrary field, so this temporarily swaps in a reducer that does. */
function presetStore(preset: StoredState) {
  const { rootReducer } = load<typeof import('@/store/reducer')>('@/store/reducer');
  const state = { ...store().getState() };
  for (const slice of Object.keys(preset) as (keyof StoredState)[]) {
    Object.assign(state, { [slice]: { ...state[slice], ...preset[slice] } });
  }
  store().replaceReducer(() => state);
  store().replaceReducer(rootReducer);
}

async function visit(stops: TourStop[]) {
  for (const stop of stops) {
    await fetch(`${origin}/local/settings`, { method: 'POST', body: JSON.stringify(stop.settings ?? {}) });
    if (stop.settings?.libraryConnected !== undefined) await refetchLibraryConnection();
    if (stop.state) presetStore(stop.state);
    navigation().navigate(...navigateArgs(stop, origin));
    await waitFor(() => expect(navigation().getCurrentRoute()?.name).toBe(stop.screen), patience);
    await inspect(stop.screen);
  }
}

async function tap(name: string | RegExp) {
  fireEvent.press((await screen.findAllByRole('button', { name }, patience)).at(-1)!);
}

test('a new app starts, and every onboarding screen opens', async () => {
  render(<App />);
  await waitFor(() => expect(navigation().isReady()).toBe(true), patience);
  await visit(tours.flatMap(({ isOnboarded, stops }) => (isOnboarded ? [] : stops)));
});

test('a citizen signs in through the browser', async () => {
  store().dispatch({ type: 'onboarding/complete' });
  store().dispatch({ type: 'app/toggleDebugMode', payload: true });
  for (const payload of ['userData', 'serviceVouchers'])
    store().dispatch({ type: 'app/addToSeenModals', payload });
  await screen.findByRole('button', { name: 'Mobiliteit' }, patience);
  await tap('Profiel');
  await tap(/Aanmelden/);
  await tap(/itsme/);

  await waitFor(() => expect(Linking.openURL).toHaveBeenCalled(), patience);
  const [signInUrl] = jest.mocked(Linking.openURL).mock.lastCall!;
  const returnPage = await (await fetch(signInUrl.replace('?', '/return?citizen=anna&'))).text();
  const url = /href="(mijncivalto:[^"]+)"/.exec(returnPage)![1]!.replace(/&(amp|#38);/g, '&');
  for (const [, listener] of jest.mocked(Linking.addEventListener).mock.calls) listener({ url });
  await screen.findByRole('button', { name: /Afmelden/ }, patience);
});

test.each(tours.filter(({ isOnboarded }) => isOnboarded))(
  'every screen of $stack opens',
  async ({ stops }) => {
    await visit(stops);
    // Web views load nothing here, so an embed that stayed open would time out during a later test.
    navigation().resetRoot({ index: 0, routes: [{ name: 'user' }] });
    await inspect('home');
  },
);

test('a report with a photo from the library reaches the backend', async () => {
  const reportConfiguration = { contactType: ['anonymous'], requiredRootProperties: [] };
  await fetch(`${origin}/local/settings`, { method: 'DELETE' });
  await fetch(`${origin}/local/settings`, {
    method: 'POST',
    body: JSON.stringify({ reportConfiguration, hasSingleReportCategory: true }),
  });
  store().dispatch(load<typeof import('@/store')>('@/store').apiSlice.util.resetApiState());
  navigation().navigate('reports');
  await tap(/Foto's toevoegen/);
  await tap(/Fotobibliotheek/);
  await screen.findByRole('button', { name: 'Verwijder foto' }, patience);
  await tap('Volgende');
  await tap('Melding versturen');
  await waitFor(() => expect(navigation().getCurrentRoute()?.name).not.toBe('report-overview'), patience);

  const requests: { path: string; files: unknown }[] = await (await fetch(`${origin}/local/requests`)).json();
  expect(requests.findLast(({ path }) => path === '/v2/report')?.files).toMatchObject([
    { field: 'images[]', type: 'image/jpeg', size: '4000x3000'.length },
  ]);
});

test("signing out clears the web views' cookies", async () => {
  const { clearAllStores } = NativeModules.CookieManager;
  expect(clearAllStores).not.toHaveBeenCalled();
  store().dispatch({ type: 'user/logout/fulfilled' });
  await waitFor(() => expect(clearAllStores).toHaveBeenCalled(), patience);
  await inspect('signed out');
});

test('every component of the gallery renders', async () => {
  screen.unmount();
  let entries: { title: string; render: ComponentType }[] = [];
  // The app's own providers, around the entries instead of the screens.
  jest
    .spyOn(load<typeof import('@/navigation/Navigation')>('@/navigation/Navigation'), 'Navigation')
    .mockImplementation(() => (
      <View testID="entries">
        {entries.map(({ title, render: Entry }) => (
          <Entry key={title} />
        ))}
      </View>
    ));
  for (const file of globSync('src/**/*.gallery.tsx')) {
    entries = load<{ default: typeof entries }>(resolve(file)).default;
    render(<App />);
    await screen.findByTestId('entries', { includeHiddenElements: true }, patience);
    await inspect(file);
    screen.unmount();
  }
});
