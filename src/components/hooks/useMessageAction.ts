import { useTranslation } from '@/i18n';
import { openPath } from '@/routes/openLink';
import { navigationRef } from '@/routes/openRoute';
import { CommonRoutes } from '@/routes/routes';
import { MessageActionType } from '@/shared/enums';
import { openOutside } from '@/shared/openOutside';
import type { TenantMessage } from '@/store';

/** Does what the action of a tenant's message asks, above the page in view. */
export function useMessageAction() {
  const { t } = useTranslation();
  return ({ type, url }: NonNullable<TenantMessage['action']>) => {
    if (!url) return;
    switch (type) {
      case MessageActionType.EXTERNAL:
        return void openOutside(url);
      case MessageActionType.WEBVIEW:
        return navigationRef.navigate(CommonRoutes.webview, { url, backLabel: t('general.back.title') });
      case MessageActionType.INTERNAL:
        // A path of a link, or the name of a route.
        return url.startsWith('/') ? openPath(url) : navigationRef.navigate(url, undefined, { pop: true });
    }
  };
}
