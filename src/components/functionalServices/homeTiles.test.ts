import config from '@/config';
import { translate } from '@/i18n';

import { homeTiles, type Situation } from './homeTiles';

const usual: Situation = {
  config: { ...config, functionalServices: ['library', 'slim-map', 'elections'] },
  isDemoBuild: false,
  offline: false,
  places: { appointments: { kind: 'app' }, reports: { kind: 'app' } },
  isLibraryConnected: false,
};
const find = (title: string, changes: Partial<Situation> = {}) =>
  homeTiles({ ...usual, ...changes }, translate).find((tile) => tile.title === title);
const titles = (changes: Partial<Situation> = {}) =>
  homeTiles({ ...usual, ...changes }, translate).map(({ title }) => title);

test("tiles follow the tenant's order, unlisted ones last", () => {
  expect(titles()).toEqual([
    'Melding doen',
    'Afvalkalender',
    'Afspraak maken',
    'Mijn bibliotheek',
    'Klacht',
    'Verkiezingen',
    'Kaart',
  ]);
});

test('tiles that need the network are hidden offline', () => {
  expect(titles({ offline: true })).toEqual(['Afvalkalender', 'Mijn bibliotheek', 'Klacht', 'Kaart']);
});

test('a tenant without an order or services of its own still has a row', () => {
  const bare = { ...usual.config, functionalCarouselTileSequence: undefined!, embeds: undefined, links: [] };
  expect(titles({ config: bare, isDemoBuild: true })[0]).toBe('Configuratie');
});

test('only online services for home show, with an icon that exists', () => {
  const service = { url: 'https://example.org', client: 'pas', icon: 'no such icon' };
  const embeds = [
    { ...service, label: 'Stadspas', services: ['wallet'] },
    { ...service, label: 'Zaal huren', services: ['tiles'] },
  ];
  const changes = { config: { ...usual.config, embeds } };
  expect(find('Stadspas', changes)).toBeUndefined();
  expect(find('Zaal huren', changes)).toMatchObject({ iconName: 'content-box' });
});

test('the library opens where the citizen can use it', () => {
  const page = (isLibraryConnected: boolean) => find('Mijn bibliotheek', { isLibraryConnected })?.target;
  expect(page(true)).toMatchObject({ params: { screen: 'library-overview' } });
  expect(page(false)).toMatchObject({
    params: { screen: 'library-not-connected', params: { targetRoute: 'library-overview' } },
  });
});
