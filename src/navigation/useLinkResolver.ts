import { useState } from 'react';

import { useLinking } from '@/components/hooks';
import { inTime } from '@/routes/inTime';
import { NavigationLogger } from '@/routes/logger';
import { navigationRef } from '@/routes/openRoute';
import { type Destination, type LinkHelp, pathOf, resolveDeepLink } from '@/routes/resolveLink';
import { useGaldrum, useLazyDeeplinkInfoQuery } from '@/store';

async function follow(url: string) {
  const response = await inTime(fetch(url));
  if (!response) throw new Error('The request timed out');
  return response.url;
}

/** Resolves incoming links; `isBusy` while any is pending. */
export function useLinkResolver() {
  const { getInternalURL } = useLinking();
  const [loadInfo] = useLazyDeeplinkInfoQuery();
  const galdrum = useGaldrum();
  const [pending, setPending] = useState(0);

  const help: LinkHelp = {
    follow,
    lookUpCode: async (code) => (await inTime(loadInfo(code)))?.data?.data,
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
    return resolveDeepLink(link, help)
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
