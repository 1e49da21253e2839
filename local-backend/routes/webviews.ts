/*
 * Lists the personal data pages of a theme and gives the address of a dossier's page. The pages
 * are fixed per theme code. `settings.failingDataPages` moves a page by its label from the items
 * to the errors, so a failing source can be shown without touching the list.
 */
import type { DossierWebview, WebviewItem, WebviewList } from '@/store/endpoints/webviews';

import { routes } from '../routing.ts';
import { addSettings, settings } from '../settings.ts';
import { signedIn } from '../world/citizens.ts';

declare module '../settings.ts' {
  interface Settings {
    /** The labels of the personal data pages whose source can't be read. */
    failingDataPages: string[];
  }
}
// No page fails until a setting names its label. The text has to match exactly.
addSettings({ failingDataPages: [] });

const web = 'https://mijn.example.org/web';
const page = (label: string, path: string, icon: string): WebviewItem => ({
  label,
  url: `${web}/app/${path}`,
  icon,
});

/** By theme code. */
const dataPages: Record<string, WebviewItem[]> = {
  T01: [page('Uw gezin', 'uw-gezin', 'family'), page('Groeipakket', 'groeipakket', 'not-in-the-font')],
  T02: [page('Uw eigendommen', 'uw-eigendommen', 'house'), page('Uw premies', 'uw-premies', 'rewards')],
  T03: [page('Uw voertuigen', 'uw-voertuigen', 'car'), page('Uw rijbewijs', 'uw-rijbewijs', 'credit-card')],
  T04: [
    page('Uw loopbaan', 'uw-loopbaan', 'briefcase'),
    {
      label: 'Opleidingsverlof',
      url: `${web}/diensten/opleidingsverlof?token={token}`,
      icon: 'education',
      sdk: { ssoName: 'cvt-webview' },
    },
  ],
  T05: [page("Uw diploma's", 'uw-diplomas', 'education')],
  T07: [page('Uw vaccinaties', 'vaccinatie-certificaten', 'welzijn')],
};

export const webviews = routes({
  'GET /webviews': (call): WebviewList => {
    signedIn(call);
    // A missing theme, or one without pages such as T06, gives empty lists and not an error.
    const pages = dataPages[call.query.get('lumex-theme') ?? ''] ?? [];
    // Both filters below use this one test, so a page is in exactly one of the two lists.
    const fails = ({ label }: WebviewItem) => settings.failingDataPages.includes(label);
    return {
      items: pages.filter((item) => !fails(item)),
      fallbackIcon: 'folder-open',
      itemsWithErrors: pages.filter(fails).map(({ label }) => ({ label })),
    };
  },

  'GET /webviews/dossiers/{id}': (call): DossierWebview => {
    signedIn(call);
    // The route finder has already decoded the id, so it must be encoded again: an id "a/b" would
    // otherwise add a segment to the path.
    return { url: `${web}/app/dossiers/${encodeURIComponent(call.params.id)}` };
  },
});
