/*
 * Checks how the configuration is put together from the build, the stored texts and the backend's
 * record. The tests share one store, which the load helper empties and fills before it loads, so
 * that each call starts from the given texts alone.
 */
import { openStore } from '@/platform/storage';

import { korvaal } from './korvaal';
import { loadConfiguration, withServerRecord } from './load';
import { buildSettings } from './settings';

const store = openStore('configuration test');
const load = (texts: Record<string, string> = {}) => {
  store.clear();
  Object.entries(texts).forEach(([key, text]) => store.set(key, text));
  return loadConfiguration(store, korvaal, buildSettings).config;
};

test('the stored configuration is used, with the overrides applied', () => {
  const stored = JSON.stringify({ ...korvaal, ...buildSettings, name: 'Bewaard' });
  expect(load({ config: stored })).toMatchObject({ name: 'Bewaard', TENANT: 'korvaal' });
  // An override changes the field it names, on top of the stored configuration.
  expect(load({ config: stored, config_override: '{"WEB_URL":"https://test.example.org"}' }).WEB_URL).toBe(
    'https://test.example.org',
  );
  expect(load({ config: stored, config_override: '{}' }).WEB_URL).toBe(buildSettings.WEB_URL);
  expect(load({ tenant_override: 'kestria', functional_services_override: '["library"]' })).toMatchObject({
    TENANT: 'kestria',
    functionalServices: ['library'],
  });
});

test('fields that an earlier version did not store come from the build', () => {
  expect(load({ config: '{"name":"Bewaard"}' })).toEqual({ ...korvaal, ...buildSettings, name: 'Bewaard' });
});

test('invalid stored JSON does not crash the app', () => {
  // Silences the expected error messages; the mock is restored at the end, so that other tests can
  // log again.
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  // The first text is cut off, and the second is valid JSON but not a list. Both give way to the
  // build's values.
  expect(load({ config: '{"name":', functional_services_override: '{}' })).toMatchObject({
    name: 'Korvaal',
    functionalServices: korvaal.functionalServices,
  });
  // Loading also removes the unusable texts from the store.
  expect(store.keys()).toEqual([]);
  complaint.mockRestore();
});

test("the backend's record is merged into the build's, colour by colour", () => {
  const build = loadConfiguration(store, korvaal, buildSettings).build;
  // Gives a single colour, for which the cast satisfies the type. The other colours must survive
  // from the build.
  const renewed = withServerRecord(build, { name: 'Nieuw', colors: { primary: '#000000' } as never });
  expect(renewed).toMatchObject({
    name: 'Nieuw',
    embeds: [],
    colors: { ...korvaal.colors, primary: '#000000' },
  });
});
