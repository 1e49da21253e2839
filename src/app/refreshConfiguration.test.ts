import { buildConfiguration, storage, STORAGE_KEYS } from '@/config';
import { usableOverrides } from '@/i18n/overrides';
import { restartApp } from '@/platform/restart';
import { fakeBackend } from '@/testing/fakeBackend';

import { refreshConfiguration } from './refreshConfiguration';

jest.mock('@/platform/restart', () => ({ restartApp: jest.fn() }));

async function startWith(fields: object) {
  fakeBackend({ '/tenant-config/korvaal': { body: { id: 'korvaal', ...fields } } });
  await refreshConfiguration();
  return JSON.parse(storage.getString(STORAGE_KEYS.CONFIG)!) as unknown;
}

beforeEach(() => {
  storage.clear();
  jest.clearAllMocks();
});

test.each([[null], [7], ['text']])("fields that are %j keep the build's value", async (wrong) => {
  const names = [
    'embeds',
    'links',
    'features',
    'functionalServices',
    'functionalCarouselTileSequence',
    'app',
  ];
  const fields = Object.fromEntries([...names, 'colors', 'translations'].map((name) => [name, wrong]));
  expect(await startWith({ ...fields, WEB_URL: null })).toEqual({ ...buildConfiguration, embeds: [] });
});

test('valid and unknown fields of a record are kept', async () => {
  const link = { url: 'https://example.org', label: 'Zwembad' };
  expect(
    await startWith({ links: [null, link], app: { name: 'Nieuw', icon: null }, motto: 'Samen' }),
  ).toMatchObject({
    links: [link],
    app: { name: 'Nieuw', icon: buildConfiguration.app.icon },
    motto: 'Samen',
  });
});

test("a tenant's text replaces only a text, and a group only a group", () => {
  const catalogue = { nav: { home: { title: 'a' }, inbox: { title: 'b' }, back: 'c' }, common: { ok: 'd' } };
  const overrides = { nav: { home: null, inbox: 'Post', back: 'Terug', extra: 'Nieuw' }, common: null };
  expect(usableOverrides(overrides, catalogue)).toEqual({ nav: { back: 'Terug', extra: 'Nieuw' } });
});

test('a record that differs every time is stored, and restarts the app once per start', async () => {
  await startWith({ name: 'Een' });
  expect(await startWith({ name: 'Twee' })).toMatchObject({ name: 'Twee' });
  expect(restartApp).toHaveBeenCalledTimes(1);
  await startWith({ name: 'Drie' });
  expect(restartApp).toHaveBeenCalledTimes(2);
});
