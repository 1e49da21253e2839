import { randomUUID } from 'expo-crypto';

import config from '@/config';
import { Themes } from '@/shared/enums';

import { withLinkTimeout } from './withLinkTimeout';

type Params = Partial<Record<string, string>>;
type ThemeCodes = Partial<Record<Themes, string>>;

const themes = new Map<string, Themes>([
  ['u-en-uw-gezin', Themes.FAMILY],
  ['woonst-en-vastgoed', Themes.REAL_ESTATE],
  ['mobiliteit', Themes.MOBILITY],
  ['welzijn-en-zorg', Themes.COVID],
  ['werk-functies-mandaten', Themes.WORK],
  ['justitie-en-handhaving', Themes.JUSTICE],
  ['onderwijs', Themes.EDUCATION],
  ['cultuur-sport-vrije-tijd', Themes.CULTURE],
]);

function withQuery(path: string, params: Params) {
  const keys = Object.entries(params).filter(([, value]) => value !== undefined);
  return `${path}?${keys.map(([key, value]) => `${key}=${encodeURIComponent(value!)}`).join('&')}`;
}

/** An id may contain slashes but no path traversal: the page that opens gets the citizen's token. */
function openFilePath(id: string) {
  const segments = id.replace(/=+$/, '').split('/');
  if (segments.some((segment) => /^\.\.?$/.test(segment))) return 'aanvragen';
  return withQuery('webview', {
    url: `${config.WEB_URL}/app/fyler/${segments.map(encodeURIComponent).join('/')}`,
  });
}

/**
 * Maps a path of the web application to a path in the app's path table. A new `requestId` makes a screen that is
 * already open apply its params again.
 */
export async function internalPath(path: string, params: Params, getThemeCodes: () => Promise<ThemeCodes>) {
  const { id, type, productId, nisCode } = params;
  const requestId = randomUUID();

  switch (path) {
    case 'aanvragen':
    case 'aanvragen-en-dossiers':
      if (id) return openFilePath(id);
      if (productId) return withQuery(`aanvragen/${encodeURIComponent(productId)}`, { nisCode, requestId });
      return 'aanvragen';
    case 'attesten':
      return withQuery('attesten', { productId, requestId });
    case 'documenten':
    case 'brievenbus/documenten':
      return withQuery('brievenbus/ebox', { id, requestId });
    case 'brievenbus': {
      const idName = type === 'qelm' ? 'qelmId' : type === 'fyler' ? 'fylerId' : 'id';
      return withQuery('brievenbus/notifications', { requestId, [idName]: id || undefined });
    }
    case 'themas':
      return 'themas';
    case 'verkiezingen':
      return `webview?url=${config.WEB_URL}/app/verkiezingen`;
    case 'jobbonus':
      return `webview?url=${config.WEB_URL}/app/themas/werk-functies-mandaten/jobbonus-aanvragen`;
  }

  const [, name = ''] = /^(?:themas|uw-gegevens)\/(.+)$/.exec(path) ?? [];
  const theme = themes.get(name);
  if (!theme) return 'home';
  const code = (await withLinkTimeout(getThemeCodes()))?.[theme];
  return code ? `themas/${code}` : 'themas';
}
