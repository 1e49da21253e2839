import type { Cookies } from './types';

/** A page reaches only its own origin's cookies, and none that are `HttpOnly`. The local backend sets no others. */
export const clearCookies: Cookies['clearCookies'] = async () => {
  for (const cookie of document.cookie.split('; ').filter(Boolean)) {
    document.cookie = `${cookie.split('=')[0]}=; Path=/; Max-Age=0`;
  }
};
