import * as v from 'valibot';

import config from '@/config';
import { lenient, optionalText } from '@/shared/responseSchema';

import { apiSlice } from '../api';

const deepLinkInfo = v.looseObject({
  data: lenient(v.looseObject({ module: v.string(), product: optionalText, nisCode: optionalText })),
});

export type DeepLinkInfo = v.InferOutput<typeof deepLinkInfo>;

const deepLinkApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    /** Resolves the code in a short link of the web application to its target. */
    deeplinkInfo: build.query<DeepLinkInfo | null, string>({
      query: (code) => `${config.WEB_URL}/deeplink-info/${encodeURIComponent(code)}`,
      responseSchema: v.nullable(deepLinkInfo),
    }),
  }),
});

export const { useLazyDeeplinkInfoQuery } = deepLinkApi;
