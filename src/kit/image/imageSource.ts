import config from '@/config';
import { assetHost } from '@/config/settings';
import { parseUrl } from '@/shared/parseUrl';

/** The image request. Without a `referer`, a URL on the asset host gets the backend as referer. */
export function imageSource(
  uri: string,
  referer = parseUrl(uri)?.host === assetHost ? config.BFA_URL : undefined,
): { uri: string; headers?: Record<string, string> } {
  return referer ? { uri, headers: { referer } } : { uri };
}
