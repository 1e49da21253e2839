import type { DeepLinkInfo } from '@/store/endpoints/deepLink';

import { webPage } from '../pages/webPage.ts';
import { redirect, Refusal, routes } from '../routing.ts';
import { readBearer } from '../tokens.ts';

const openCodes: Record<string, NonNullable<DeepLinkInfo['data']>> = {
  parkeerkaart: { module: 'aanvragen', product: 'P1001', nisCode: '49001' },
  gezinssamenstelling: { module: 'attesten', product: 'P1002', nisCode: '49001' },
};

/** The web application, whose pages the app opens inside itself. */
export const webApplication = routes({
  'GET /web/deeplink-info/{code}': ({ params }): DeepLinkInfo => {
    const data = openCodes[params.code];
    if (!data) throw new Refusal(404, 'Unknown code');
    return { data };
  },

  'POST /web/api/forms/embed': (call) => {
    readBearer('web', call);
    const { href = '' } = (call.body.link ?? {}) as { href?: string };
    if (!URL.canParse(href)) throw new Refusal(400, 'Which form?');
    const form = new URL(href).pathname.split('/').at(-1) || 'formulier';
    return { redirectUri: `${call.origin}/web/formulieren/${form}` };
  },

  // Such links lead on to a page: "/web/api/aanvragen" to "/web/aanvragen".
  'GET /web/api/{path...}': ({ params, query }) => redirect(`/web/${params.path}?${query}`),

  'GET /web': ({ query }) => webPage('', query),
  'GET /web/{path...}': ({ params, query }) => webPage(params.path, query),
});
