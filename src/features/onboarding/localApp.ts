import { device } from '@/platform/device';
import { AppLogger } from '@/platform/log';
import { openOutside } from '@/shared/openOutside';
import type { TenantAppInfo } from '@/store';

/** Whether a response or route param describes an app that can be shown. */
export const isAppInfo = (value: unknown): value is TenantAppInfo =>
  typeof value === 'object' && !!value && 'name' in value && typeof value.name === 'string' && !!value.name;

/** The app's page in the store app, then on the web. Empty when this phone's store doesn't have the app. */
export function storeUrls(appInfo: TenantAppInfo | null | undefined, system = device.system) {
  if (system === 'ios') {
    // Not encoded: the id may end in a query, such as "?l=nl".
    const page = `apps.apple.com/app/${appInfo?.ios}`;
    return appInfo?.ios ? [`itms-apps://${page}`, `https://${page}`] : [];
  }
  if (!appInfo?.android) return [];
  const page = `details?id=${encodeURIComponent(appInfo.android)}`;
  return [`market://${page}`, `https://play.google.com/store/apps/${page}`];
}

async function openFirst(urls: string[]) {
  for (const url of urls) if (await openOutside(url)) return;
  AppLogger.error(`Error opening store url for ${device.system}`);
}

/** The action that opens the store page of a municipality's own app. */
export function useLocalAppDownload(appInfo: TenantAppInfo | null | undefined) {
  return () => openFirst(storeUrls(appInfo));
}
