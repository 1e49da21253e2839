import config, { webSsoName } from '@/config';

import { CommonRoutes } from './routes';
import { webPath } from './webApplication';

type Params = Record<string, string>;

/** A resolved link: a path of the path table, or a screen to push above the focused one. */
export type Destination =
  | { path: string }
  | { page: typeof CommonRoutes.contactSharing; params: Params }
  | {
      page: typeof CommonRoutes.webviewEmbedSdk;
      params: { url: string; ssoName?: string };
      /** Replaces the focused screen. */
      isReplacement?: boolean;
    };

/** The resolver's dependencies on the running app. */
export type LinkDependencies = {
  /** Follows redirects and returns the final URL. */
  follow: (href: string) => Promise<string>;
  /** Looks up the code of an "/open/<code>" link; undefined when it is unknown. */
  lookUpCode: (code: string) => Promise<{ module: string; product?: string; nisCode?: string } | undefined>;
  getInternalPath: (path: string, params: Partial<Params>) => Promise<string>;
  /** Activates the yearly event's add-on and returns its web page. */
  activateEvent: (isNocturne: boolean) => { url: string; ssoName: string };
  pageInView: () => { name: string; params?: object } | undefined;
};

const ownSchemes = [config.SCHEME.toLowerCase(), 'cvtapp'];

/** The text after the scheme, if the scheme is one of the app's. */
function ownPath(link: string) {
  const [scheme = '', ...path] = link.split('://');
  return ownSchemes.includes(scheme.toLowerCase()) ? path.join('://') : undefined;
}

/** A link's path for the path table; undefined for a link to another site. */
export const pathOf = (link: string) => ownPath(link) ?? webPath(link)?.slice(1);

const queryOf = (link: string) => Object.fromEntries(new URL(link).searchParams);

/** Resolves an incoming link. Returns undefined for a sign-in callback, which the session handles. */
export async function resolveDeepLink(
  link: string,
  dependencies: LinkDependencies,
): Promise<Destination | undefined> {
  if (!link || /\/auth\/callback(\?|$)|\/login\/callback/.test(link)) return undefined;

  const path = ownPath(link);
  if (path === undefined) return resolveWebLink(link, dependencies);
  return path.split('?')[0]!.includes('profiel/gegevens')
    ? { page: CommonRoutes.contactSharing, params: queryOf(link) }
    : { path };
}

async function resolveWebLink(link: string, dependencies: LinkDependencies): Promise<Destination> {
  const isRedirect = /^\/api(\/|\?|$)/.test(webPath(link) ?? '');
  const href = isRedirect ? await dependencies.follow(link) : link;
  const path = webPath(href) ?? new URL(href).pathname;
  const [page = ''] = path.split('?');

  if (page.includes('/galdrum')) {
    return {
      page: CommonRoutes.webviewEmbedSdk,
      params: dependencies.activateEvent(href.includes('nocturne')),
    };
  }
  if (page.startsWith('/open/')) {
    const record = await dependencies.lookUpCode(page.replace('/open/', ''));
    if (!record) return { path: path.slice(1) };
    const { module, product: productId, nisCode } = record;
    return { path: await dependencies.getInternalPath(module, { productId, nisCode }) };
  }
  if (page.includes('/dienstencheques/betaling')) return resolvePayment(href, dependencies.pageInView());
  return { path: await dependencies.getInternalPath(page.slice(1), queryOf(href)) };
}

/** The return link after paying for service vouchers in the browser: reopens the order. */
function resolvePayment(href: string, inView: ReturnType<LinkDependencies['pageInView']>): Destination {
  const order = `${config.WEB_URL}/app/themas/u-en-uw-gezin/dienstencheques/bestellen?token={token}`;
  const url = order + new URL(href).search.replace('?', '&');
  const params = inView?.params as { url?: string } | undefined;
  const isOrderInView =
    inView?.name === CommonRoutes.webviewEmbedSdk && /\/app\/.*dienstencheques/.test(params?.url ?? '');
  return isOrderInView
    ? { page: CommonRoutes.webviewEmbedSdk, params: { ...params, url }, isReplacement: true }
    : { path: `embed?url=${encodeURIComponent(url)}&ssoName=${webSsoName}` };
}
