import { useState } from 'react';

import { useLinking } from '@/components/hooks';
import { inTime } from '@/routes/inTime';
import { navigationRef } from '@/routes/openRoute';
import { type Destination, type LinkHelp, pathOf, resolveLink } from '@/routes/resolveLink';
import { useGaldrum, useLazyDeeplinkInfoQuery } from '@/store';

import { NavigationLogger } from './logger';

async function follow(address: string) {
  const reply = await inTime(fetch(address));
  if (!reply) throw new Error('The address takes too long');
  return reply.url;
}

/** Finds out where links from outside lead. */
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

  async function resolve(link: string): Promise<Destination | undefined> {
    setPending((count) => count + 1);
    try {
      return await resolveLink(link, help);
    } catch (error) {
      // The message may hold the link, and that a token.
      NavigationLogger.error('Could not resolve a link:', (error as Error).name);
      // No path of the app's: the citizen gets the page for unknown links.
      return { path: pathOf(link) || 'onbekend' };
    } finally {
      setPending((count) => count - 1);
    }
  }

  return { resolve, isBusy: pending > 0 };
}
