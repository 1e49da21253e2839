import config from '@/config';
import { assetHost } from '@/config/settings';
import { parseAddress } from '@/shared/parseAddress';

/** The image request. Without a `referer`, a URL on the asset host gets the backend as referer. */
export function imageSource(
  uri: string,
  referer = parseAddress(uri)?.host === assetHost ? config.BFA_URL : undefined,
): { uri: string; headers?: Record<string, string> } {
  return referer ? { uri, headers: { referer } } : { uri };
}
