import { useTranslation } from '@/i18n';
import { closeWindowsThen } from '@/platform/windows';
import { placements } from '@/routes/navigators';
import { openPath } from '@/routes/openLink';
import { navigationRef } from '@/routes/openRoute';
import { CommonRoutes } from '@/routes/routes';
import { MessageActionType } from '@/shared/enums';
import { openOutside } from '@/shared/openOutside';
import type { TenantMessage } from '@/store';

/** Only the wallet's overview asks for the unlock. The query of "wallet" itself can name another screen. */
const isBehindWalletLock = (route: string) =>
  route === 'wallet' || placements.find(({ name }) => name === route)?.parents.includes('wallet');

/** Opens a path of a link, or a route by its name with its params as query: "lumex-theme-detail?lumexCode=T05". */
function openInApp(url: string) {
  if (url.startsWith('/')) return openPath(url);
  const [name = '', query] = url.split('?');
  if (isBehindWalletLock(name)) return openPath('/wallet');
  navigationRef.navigate(name, Object.fromEntries(new URLSearchParams(query)), { pop: true });
}

/** Runs a tenant message's action. Screens open above the current one. */
export function useMessageAction() {
  const { t } = useTranslation();
  return ({ type, url }: NonNullable<TenantMessage['action']>) => {
    if (!url) return;
    switch (type) {
      case MessageActionType.EXTERNAL:
        return void openOutside(url);
      case MessageActionType.WEBVIEW:
        return closeWindowsThen(() =>
          navigationRef.navigate(CommonRoutes.webview, { url, backLabel: t('general.back.title') }),
        );
      case MessageActionType.INTERNAL:
        return closeWindowsThen(() => openInApp(url));
    }
  };
}
