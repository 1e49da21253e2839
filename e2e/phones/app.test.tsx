// Runs the whole app as Android and as iOS: the real entry, navigation and phone side of `platform`, against the local
// backend. The tests share one running app, in order.
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { globSync } from 'node:fs';
import { resolve } from 'node:path';

import { fireEvent, render, screen, waitFor } from '@testing-library/react-native/pure';
import type { ComponentType } from 'react';
import { AccessibilityInfo, AppRegistry, Linking, NativeModules, Platform, View } from 'react-native';

import { citizens } from '../../local-backend/world/citizens';
import { type TenantId, tenants } from '../../local-backend/world/tenants';
import { iphone } from '../../src/testing/iphoneWindows';
import type { Setup, Step, StoredState } from '../samples/types';
import { navigateArgs, stopAt, toursOf, type TourStop } from '../screenTable';
import { comesToRest, nativeFaults } from './inspect';

/** The edition of this run: see `jest.config.js`. */
declare const tenant: TenantId;
const tours = toursOf(tenant);

// The app reads its settings when it loads, so none of it can be imported before the backend has a port.
const load = jest.requireActual;
const navigation = () => load<typeof import('@/routes/openRoute')>('@/routes/openRoute').navigationRef;
const store = () => load<typeof import('@/store')>('@/store').store;
const config = () => load<typeof import('@/config')>('@/config').default;
const openStore = (id?: string) =>
  load<typeof import('@/platform/storage')>('@/platform/storage').openStore(id);

let backend: ChildProcess;
let origin: string;
let App: ComponentType;
const faults = new Set<string>();
const patience = { timeout: 30_000 };

const changeSettings = (changes: object) =>
  fetch(`${origin}/local/settings`, { method: 'POST', body: JSON.stringify(changes) });

/** Stores the tenant's record, as the app does before its first restart. */
function storeConfiguration() {
  const { loadConfiguration, STORAGE_KEYS, withServerRecord } =
    load<typeof import('@/config/load')>('@/config/load');
  const { buildSettings } = load<typeof import('@/config/settings')>('@/config/settings');
  const storage = openStore();
  const { build } = loadConfiguration(storage, tenants.korvaal!, buildSettings);
  storage.set(STORAGE_KEYS.CONFIG, JSON.stringify(withServerRecord(build, tenants[tenant]!)));
}

beforeAll(async () => {
  backend = spawn(process.execPath, ['local-backend/main.ts'], { env: { ...process.env, PORT: '0' } });
  [origin] = /http\S+/.exec(String(await once(backend.stdout!, 'data')))!;
  process.env.EXPO_PUBLIC_ORIGIN = origin;
  process.env.EXPO_PUBLIC_TENANT = tenant;
  await changeSettings({ tenant });
  storeConfiguration();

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
  // The store's development checks warn when the machine is busy.
  const found = [...faults].filter((text) => !/not wrapped in act|Middleware took \d+ms/.test(text));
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

async function setUp({ settings = {}, state, storage = {}, files = {} }: Setup) {
  const { tenant: otherTenant, ...others } = settings;
  // A change of edition takes a restart. The smart map, which asks for one, needs only its URL.
  if (otherTenant) Object.assign(config(), { slimMapUrl: tenants[otherTenant]!.slimMapUrl });
  await changeSettings(others);
  if (settings.libraryConnected !== undefined) await refetchLibraryConnection();
  if (state) presetStore(state);
  for (const [path, value] of Object.entries(storage)) {
    const [id, key] = path.split('/');
    openStore(id).set(key!, value);
  }
  const { DOCUMENT_DIR, writeFile } = load<typeof import('@/platform/files')>('@/platform/files');
  for (const [path, url] of Object.entries(files)) {
    await writeFile(`${DOCUMENT_DIR}/${path}`, atob(url.split(',')[1]!), { overwrite: true });
  }
}

async function take({ role, name, text }: Step) {
  const label = new RegExp(name);
  if (text) {
    const isField = ({ type }: { type: unknown }) => type === 'TextInput';
    const find = () => expect(screen.getAllByLabelText(label).some(isField)).toBe(true);
    await waitFor(find, patience);
    fireEvent.changeText(screen.getAllByLabelText(label).findLast(isField)!, text);
  } else {
    await screen.findAllByRole(role, { name: label }, patience);
    // An iPhone ignores touches while a window opens or closes.
    await waitFor(() => expect(iphone.isMoving).toBe(false), patience);
    fireEvent.press(screen.getAllByRole(role, { name: label }).at(-1)!);
  }
  await comesToRest();
}

const goHome = () => navigation().resetRoot({ index: 0, routes: [{ name: 'user' }] });

async function visit(stops: TourStop[]) {
  for (const stop of stops) {
    await setUp(stop);
    if (stop.reachedBy) {
      goHome();
      await comesToRest();
    }
    navigation().navigate(...navigateArgs(stop.reachedBy ? stopAt(stop.reachedBy.from) : stop, origin));
    for (const step of stop.reachedBy?.steps ?? []) await take(step);
    await waitFor(() => expect(navigation().getCurrentRoute()?.name).toBe(stop.screen), patience);
    await inspect(stop.screen);
  }
}

const tap = (name: string) => take({ role: 'button', name });

test('a new app starts, and every onboarding screen opens', async () => {
  expect(config().TENANT).toBe(tenant);
  render(<App />);
  await waitFor(() => expect(navigation().isReady()).toBe(true), patience);
  await visit(tours.flatMap(({ isOnboarded, stops }) => (isOnboarded ? [] : stops)));
});

/** Without the browser's name, Android gives a page of the web application to the app itself. */
async function lastPageInBrowser(): Promise<string> {
  const isAndroid = Platform.OS === 'android';
  const open = isAndroid ? globalThis.expo.modules.ExpoWebBrowser.openBrowserAsync : Linking.openURL;
  await waitFor(() => expect(open).toHaveBeenCalled(), patience);
  const [url, options] = open.mock.lastCall;
  if (isAndroid) expect(options.browserPackage).toBe('org.example.browser');
  return url;
}

test('a citizen signs in through the browser', async () => {
  store().dispatch({ type: 'onboarding/complete' });
  store().dispatch({ type: 'app/toggleDebugMode', payload: true });
  for (const payload of ['userData', 'serviceVouchers'])
    store().dispatch({ type: 'app/addToSeenModals', payload });
  await screen.findByRole('button', { name: 'Mobiliteit' }, patience);
  await tap('Profiel');
  await tap('Aanmelden');
  await tap('itsme');

  const signInUrl = await lastPageInBrowser();
  const returnPage = await (await fetch(signInUrl.replace('?', '/return?citizen=anna&'))).text();
  const url = /href="(mijncivalto:[^"]+)"/.exec(returnPage)![1]!.replace(/&(amp|#38);/g, '&');
  for (const [, listener] of jest.mocked(Linking.addEventListener).mock.calls) listener({ url });
  await screen.findByRole('button', { name: /Afmelden/ }, patience);
  presetStore({ user: { address: citizens.anna.address, canUseAddress: 'allowed' } });
});

test.each(tours.filter(({ isOnboarded }) => isOnboarded))(
  'every screen of $stack opens',
  async ({ stops }) => {
    await visit(stops);
    // Web views load nothing here, so an embed that stayed open would time out during a later test.
    goHome();
    await inspect('home');
  },
);

test('a report with a photo from the library reaches the backend', async () => {
  const reportConfiguration = { contactType: ['anonymous'], requiredRootProperties: [] };
  await fetch(`${origin}/local/settings`, { method: 'DELETE' });
  await changeSettings({ tenant, reportConfiguration, hasSingleReportCategory: true });
  store().dispatch(load<typeof import('@/store')>('@/store').apiSlice.util.resetApiState());
  navigation().navigate('reports');
  await tap("Foto's toevoegen");
  await tap('Fotobibliotheek');
  await screen.findByRole('button', { name: 'Verwijder foto' }, patience);
  // Until then, the sheet and the picker cover the report.
  await waitFor(() => expect(iphone.open).toEqual([]), patience);
  await tap('Volgende');
  await tap('Melding versturen');
  await waitFor(() => expect(navigation().getCurrentRoute()?.name).not.toBe('report-overview'), patience);

  const requests: { path: string; files: unknown }[] = await (await fetch(`${origin}/local/requests`)).json();
  expect(requests.findLast(({ path }) => path === '/v2/report')?.files).toMatchObject([
    { field: 'images[]', type: 'image/jpeg', size: '4000x3000'.length },
  ]);
});

test.each(tours.filter(({ isOnboarded }) => isOnboarded))(
  'every screen of $stack opens while every call fails',
  async ({ stops }) => {
    await changeSettings({ fail: { '*': 500 } });
    store().dispatch(load<typeof import('@/store')>('@/store').apiSlice.util.resetApiState());
    for (const stop of stops) {
      navigation().navigate(...navigateArgs(stop, origin));
      await inspect(stop.screen);
    }
    goHome();
    await inspect('home');
    await changeSettings({ fail: null });
    // The app logs failed calls, and the library's stack lacks its screens while it can't check the link.
    const expected = /ERROR .*\b500\b|the screens: 'library-not-connected'/;
    for (const fault of faults) if (expected.test(fault)) faults.delete(fault);
  },
);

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
