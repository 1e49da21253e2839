/*
 * Serves a fixed list of themes, each completed with the ids of its products. The list holds what
 * never changes, while the products come from the service requests at the time of the call. The
 * theme's code is what connects the two.
 */
import type { LumexTheme } from '@/store/endpoints/lumex';

import { routes } from '../routing.ts';
import { productIdsOf } from '../world/serviceRequests.ts';

/**
 * The path is joined on after a slash, so it must not start with one itself.
 */
const link = (path: string, description: string) => ({ url: `https://www.example.org/${path}`, description });

/**
 * `productIdsOf` receives `code`, so a changed code here has to change there as well. Themes
 * without links or services hold empty arrays, not missing fields.
 */
const themes: LumexTheme[] = [
  {
    code: 'T01',
    name: 'U en uw gezin',
    theme: 'family',
    icon: 'family',
    links: [link('groeipakket', 'Het groeipakket'), link('kinderopvang', 'Kinderopvang zoeken')],
    connectedServices: [],
  },
  {
    code: 'T02',
    name: 'Woonst en vastgoed',
    theme: 'real-estate',
    icon: 'house',
    links: [link('wonen/premies', 'Premies voor uw woning')],
    connectedServices: [],
  },
  {
    code: 'T03',
    name: 'Mobiliteit',
    theme: 'mobility',
    icon: 'car',
    links: [link('mobiliteit/rijbewijs', 'Uw rijbewijs')],
    connectedServices: [],
  },
  {
    code: 'T04',
    name: 'Werk, functies en mandaten',
    theme: 'work',
    icon: 'briefcase',
    links: [link('werk/loopbaan', 'Uw loopbaan')],
    connectedServices: [],
  },
  {
    code: 'T05',
    name: 'Onderwijs',
    theme: 'education',
    icon: 'education',
    links: [link('onderwijs/studietoelage', 'Een studietoelage aanvragen')],
    connectedServices: [],
  },
  {
    code: 'T06',
    name: 'Cultuur, sport en vrije tijd',
    theme: 'culture',
    icon: 'culture',
    links: [link('cultuur/agenda', 'Wat is er te doen?')],
    connectedServices: ['library'],
  },
  { code: 'T07', name: 'Welzijn en zorg', theme: 'covid', icon: 'welzijn', links: [], connectedServices: [] },
  {
    code: 'T08',
    name: 'Justitie en handhaving',
    theme: 'justice',
    icon: 'justice',
    links: [],
    connectedServices: [],
  },
];

/**
 * Each theme is copied before `productIds` is added, which leaves the shared list as it was.
 */
export const lumexThemes = routes({
  'GET /lumex/themes': (): LumexTheme[] =>
    themes.map((theme) => ({ ...theme, productIds: productIdsOf(theme.code) })),
});
