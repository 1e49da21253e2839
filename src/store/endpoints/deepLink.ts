import config from '@/config';

import { apiSlice } from '../api';

export type DeepLinkInfo = { data?: { module: string; product: string; nisCode: string } };

export const deepLinkApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** Where a link of the web application that only holds a code leads. */
    deeplinkInfo: build.query<DeepLinkInfo | null, string>({
      query: (code) => `${config.WEB_URL}/deeplink-info/${encodeURIComponent(code)}`,
    }),
  }),
});

export const { useLazyDeeplinkInfoQuery } = deepLinkApi;
