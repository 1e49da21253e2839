import config from '@/config';
import { internalPath } from '@/routes/internalPath';
import { useAppNavigation } from '@/routes/navigation';
import { isWebAppUrl } from '@/routes/webApplication';
import { openOutside } from '@/shared/openOutside';
import { parseUrl } from '@/shared/parseUrl';
import { useLumexThemes, useUser } from '@/store';

/** Parsing encodes the braces in a path, but not in a query. */
const tokenPlaceholder = /\{token\}|%7Btoken%7D/g;

function decode(link: string) {
  try {
    return decodeURI(link);
  } catch {
    return link;
  }
}

/** Opens internal and external links. */
export function useLinking() {
  const { fetchToken } = useUser();
  const { isFocused } = useAppNavigation();
  const getThemeCodes = useLumexThemes();

  /** The app's own path for a page of the web application. */
  const getInternalURL = (path: string, params: Partial<Record<string, string>>) =>
    internalPath(path, params, getThemeCodes);

  async function findUrl(link: string) {
    const decoded = decode(link);
    if (decoded.startsWith('cvt://')) {
      const [page = '', query] = decoded.slice('cvt://'.length).split('?');
      const path = await getInternalURL(page, Object.fromEntries(new URLSearchParams(query)));
      return `${config.SCHEME}://${path}`;
    }
    // Pass on the parsed, validated URL: the system's parser might read another host from the raw string.
    const url = parseUrl(decoded)?.href ?? decoded;
    if (!isWebAppUrl(url) || !url.match(tokenPlaceholder)) return url;
    return url.replace(tokenPlaceholder, encodeURIComponent((await fetchToken()) ?? ''));
  }

  /** Links of the kind "cvt://themas" open in the app, all others outside. */
  async function openURL(link: string) {
    const url = await findUrl(link);
    if (isFocused()) await openOutside(url);
  }

  return { openURL, getInternalURL };
}
