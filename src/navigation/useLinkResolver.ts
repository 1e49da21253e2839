import { useState } from 'react';

import { useLinking } from '@/components/hooks';
import { NavigationLogger } from '@/routes/logger';
import { navigationRef } from '@/routes/openRoute';
import { type Destination, type LinkDependencies, pathOf, resolveDeepLink } from '@/routes/resolveLink';
import { withLinkTimeout } from '@/routes/withLinkTimeout';
import { useGaldrum, useLazyDeeplinkInfoQuery } from '@/store';

async function follow(url: string) {
  const response = await withLinkTimeout(fetch(url));
  if (!response) throw new Error('The request timed out');
  return response.url;
}

/** Resolves incoming links; `isBusy` while any is pending. */
export function useLinkResolver() {
  const { getInternalURL } = useLinking();
  const [loadInfo] = useLazyDeeplinkInfoQuery();
  const galdrum = useGaldrum();
  const [pending, setPending] = useState(0);

  const dependencies: LinkDependencies = {
    follow,
    lookUpCode: async (code) => (await withLinkTimeout(loadInfo(code)))?.data?.data,
    getInternalPath: getInternalURL,
    activateEvent(isNocturne) {
      galdrum.activateGaldrumAddon();
      const url = isNocturne ? galdrum.galdrumNocturneEmbedUrl : galdrum.galdrumEmbedUrl;
      return { url, ssoName: galdrum.galdrumEmbedClient };
    },
    pageInView: () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined),
  };

  function resolve(link: string): Promise<Destination | undefined> {
    setPending((count) => count + 1);
    return resolveDeepLink(link, dependencies)
      .catch((error: unknown) => {
        // Only the name: the message may contain the link, and the link a token.
        NavigationLogger.error('Could not resolve a link:', (error as Error).name);
        // A path that is not in the path table opens the screen for unsupported links.
        return { path: pathOf(link) || 'onbekend' };
      })
      .finally(() => setPending((count) => count - 1));
  }

  return { resolve, isBusy: pending > 0 };
}
