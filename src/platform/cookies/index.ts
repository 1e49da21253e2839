import CookieManager from '@preeternal/react-native-cookie-manager';

import type { Cookies } from './types';

// iOS has one store for web views and one for `fetch`; `clearAll` would empty only one of them.
export const clearCookies: Cookies['clearCookies'] = async () => {
  await CookieManager.clearAllStores();
};
