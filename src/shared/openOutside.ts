import config from '@/config';
import { openWithSystem } from '@/platform/links';
import { AppLogger } from '@/platform/log';

const schemes = ['http', 'https', 'mailto', 'tel', 'geo', 'market', 'itms-apps', 'cvt', 'cvtapp'];

/** The one way out of the app. Refuses addresses that could do more than open a page, a call, a message or a map. */
export async function openOutside(url: string): Promise<boolean> {
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase();
  if (!scheme || ![...schemes, config.SCHEME.toLowerCase()].includes(scheme)) {
    AppLogger.error('Refused to open an address of the kind', scheme ?? 'unknown');
    return false;
  }
  try {
    await openWithSystem(url);
    return true;
  } catch (error) {
    // The address itself may hold a token.
    AppLogger.error('Could not open an address of the kind', scheme, (error as Error).name);
    return false;
  }
}
