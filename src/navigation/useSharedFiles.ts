import { useEffect } from 'react';

import { initialShare, type SharedFile, subscribeToShares } from '@/platform/incomingShare';
import { navigationRef, openRoute } from '@/routes/openRoute';
import { CommonRoutes } from '@/routes/routes';

import { NavigationLogger } from './logger';

function open({ url, fileName: title }: SharedFile) {
  const params = { url, title, viewedFromWalletOverview: false, walletDir: 'documents' };
  navigationRef.dispatch(openRoute(CommonRoutes.pdf, params));
}

/** Shows a document that another app hands to this one, to be kept in the wallet. */
export function useSharedFiles() {
  useEffect(() => {
    initialShare()
      .then((file) => file && open(file))
      .catch((error: unknown) => NavigationLogger.error('Could not read the shared file', error));
    return subscribeToShares(open);
  }, []);
}
