import { useEffect } from 'react';

import { initialShare, type SharedFile, subscribeToShares } from '@/platform/incomingShare';
import { closeWindowsThen } from '@/platform/windows';
import { NavigationLogger } from '@/routes/logger';
import { navigationRef, openRoute } from '@/routes/openRoute';
import { CommonRoutes } from '@/routes/routes';

function open({ url, fileName: title }: SharedFile) {
  const params = { url, title, viewedFromWalletOverview: false, walletDir: 'documents' } as const;
  navigationRef.dispatch(openRoute(CommonRoutes.pdf, params));
}

/** Opens a PDF that another app shares with this one, so that it can be saved in the wallet. */
export function useSharedFiles() {
  useEffect(() => {
    initialShare()
      .then((file) => file && open(file))
      .catch((error: unknown) => NavigationLogger.error('Could not read the shared file', error));
    return subscribeToShares((file) => closeWindowsThen(() => open(file)));
  }, []);
}
