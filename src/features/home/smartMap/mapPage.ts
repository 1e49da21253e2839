import * as v from 'valibot';

import { optionalText } from '@/shared/responseSchema';

/** The tenant's map URL with the platform's name; undefined when it is missing or not absolute. */
export function mapUrl(configured: string | undefined, platform: string) {
  try {
    const url = new URL(configured ?? '');
    url.searchParams.set('platform', platform);
    return url.href;
  } catch {
    return undefined;
  }
}

/** The map is built for an iframe and posts to its parent, which in a web view is its own window. */
export const forwardMessages =
  'window.postMessage = function (message) { window.ReactNativeWebView.postMessage(JSON.stringify(message)); };';

/** A web view can't load a link such as "tel:": Android would report it as a failed page. */
export const isForOtherApp = (url: string) => !/^(https?|about|blob|data):/i.test(url);

const mapMessage = v.pipe(v.string(), v.parseJson(), v.object({ url: optionalText, type: optionalText }));

/** Parses a message from the map. An invalid one is ignored. */
export function readMapMessage(data: string) {
  const result = v.safeParse(mapMessage, data);
  const message = result.success ? result.output : {};
  return { link: message.url, closes: message.type === 'osa.close' };
}
