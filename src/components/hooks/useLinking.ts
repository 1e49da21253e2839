import config from '@/config';
import { internalPath } from '@/routes/internalPath';
import { isWebAddress } from '@/routes/webApplication';
import { openOutside } from '@/shared/openOutside';
import { useLumexThemes, useUser } from '@/store';

function decode(link: string) {
  try {
    return decodeURI(link);
  } catch {
    return link;
  }
}

/** Opens links the way the app wants them opened. */
export function useLinking() {
  const { fetchToken } = useUser();
  const getThemeCodes = useLumexThemes();

  /** The app's own path for a page of the web application. */
  const getInternalURL = (path: string, params: Record<string, string>) =>
    internalPath(path, params, getThemeCodes);

  /** Links of the kind "cvt://themas" open in the app, all others outside. */
  async function openURL(link: string) {
    let address = decode(link);
    if (isWebAddress(address) && address.includes('{token}')) {
      address = address.replaceAll('{token}', (await fetchToken()) ?? '');
    }
    if (address.startsWith('cvt://')) {
      const [page = '', query] = address.slice('cvt://'.length).split('?');
      const path = await getInternalURL(page, Object.fromEntries(new URLSearchParams(query)));
      address = `${config.SCHEME}://${path}`;
    }
    await openOutside(address);
  }

  return { openURL, getInternalURL };
}
