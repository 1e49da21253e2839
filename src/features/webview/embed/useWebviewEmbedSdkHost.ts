import { useEffect, useEffectEvent, useState } from 'react';

import { useLinking } from '@/components';
import config, { ORIGINAL_TENANT } from '@/config';
import { useTranslation } from '@/i18n';
import { cancelNotification, scheduledNotifications, scheduleNotification } from '@/platform/notifications';
import { useAppNavigation, useBottomNavigationActiveTab } from '@/routes/navigation';
import { decodeOrKeep } from '@/shared/decodeOrKeep';
import { openOutside } from '@/shared/openOutside';

import { WebviewLogger } from '../logger';
import { withoutToken } from '../urls';
import { createBridge } from './bridge';
import { decideEmbedNavigation, type Embed } from './embedLinks';
import { listingOf, scheduledFrom, toNotification } from './embedNotifications';
import { createCvtEmbedWebviewHost } from './protocol/hosts';
import type { EmbedEvent } from './protocol/messages';
import { useLeaveCheck } from './useLeaveCheck';
import { useNotificationConsent } from './useNotificationConsent';

const CONNECT_TIMEOUT = 30_000;

/** Other parties' pages rely on this form. */
type EmbedTenantData = {
  id: string;
  name: string;
  branding: { actionColor: string; primaryColor: string; logo?: string };
  nisCodes: number[];
  postalCodes: number[];
};

const tenantData = (): EmbedTenantData => ({
  id: ORIGINAL_TENANT,
  name: config.app.name,
  branding: { actionColor: config.colors.action, primaryColor: config.colors.primary, logo: config.app.icon },
  nisCodes: config.nisCodes,
  postalCodes: config.postalCodes,
});

function connectHost() {
  const { sender, receiver, viewProps } = createBridge();
  // Any origin may connect here, because the bridge only lets the embed's own through.
  const host = createCvtEmbedWebviewHost(sender, receiver, { timeout: CONNECT_TIMEOUT, allowedHosts: ['*'] });
  host.provideData('tenant', tenantData);
  host.provideData('lumex', () => undefined);
  return { host, viewProps };
}

async function cancelOwn(id: string, origin: string) {
  const own = scheduledFrom(origin, await scheduledNotifications());
  if (own.some((notification) => notification.id === id)) await cancelNotification(id);
}

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** Serves an embedded page while `enabled`. Spread `viewProps` on its `WebView`. */
export function useWebviewEmbedSdkHost({ url, ssoName, enabled }: Embed & { enabled: boolean }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const activeTab = useBottomNavigationActiveTab();
  const { openURL } = useLinking();
  const { ensureConsent, describePermissions } = useNotificationConsent(ssoName ?? url);
  const [{ host, viewProps }] = useState(connectHost);
  const [status, setStatus] = useState('loading');
  const [title, setTitle] = useState<string>();
  const [backLabel, setBackLabel] = useState<string>();
  const embed = { url: decodeOrKeep(url), ssoName };
  useLeaveCheck(host, enabled && status !== 'error');

  const permissions = useEffectEvent(describePermissions);

  const schedule = useEffectEvent(async ({ data }: EmbedEvent) => {
    const { content, date } = toNotification(data.payload, embed, host.session);
    return (await ensureConsent()) ? scheduleNotification(content, date) : undefined;
  });

  const navigate = useEffectEvent(async ({ data }: EmbedEvent) => {
    const way = { backLabel: title ?? t('general.back.title'), backToTab: activeTab ?? '' };
    const decision = decideEmbedNavigation(data.payload, embed, way);
    switch (decision?.kind) {
      case 'goBack':
        return navigation.goBack();
      case 'pushEmbed':
        return navigation.push('webview-embed-sdk', decision.params);
      case 'openExternal':
        return openURL(decision.url);
      case 'openAppLink':
        return void openOutside(decision.url);
      case 'refuse':
        WebviewLogger.error(
          'Navigation to invalid embed URL (different origin):',
          withoutToken(decision.url),
        );
        return setStatus('error');
    }
  });

  useEffect(() => {
    if (!enabled) return;
    let isRunning = true;
    let queue: Promise<unknown> = Promise.resolve();
    let cancellations: Promise<unknown> = Promise.resolve();

    host.provideData('notificationPermissions', () => permissions());
    host.provideData('notifications', async (session) => {
      // The page hears `done` before its reminder is gone, and may ask for the list at once.
      await cancellations;
      return listingOf(await scheduledNotifications(), session);
    });
    host.start().catch((error: unknown) => {
      if (!isRunning) return;
      WebviewLogger.error('Error starting SDK host:', error);
      setStatus('error');
    });

    // Only this handler has a result: the page gets each result as a `done` message.
    host.subscribe('scheduleNotification', (event) => {
      const id = queue.then(() => (isRunning ? schedule(event) : undefined));
      queue = id.catch(() => undefined);
      return id;
    });
    host.subscribe('cancelNotification', async ({ data: { payload }, origin }) => {
      const cancellation = cancelOwn(String(payload?.id), origin);
      cancellations = Promise.allSettled([cancellations, cancellation]);
      await cancellation;
    });
    host.subscribe('navigate', async (event) => {
      await navigate(event);
    });
    host.subscribe('changeStatus', ({ data: { payload } }) => {
      setStatus((current) => (current === 'error' ? current : String(payload?.status)));
    });
    host.subscribe('changeNavigation', ({ data: { payload } }) => {
      setTitle((current) => textOf(payload?.title) ?? current);
      setBackLabel((current) => textOf(payload?.backLabel) ?? current);
    });

    return () => {
      isRunning = false;
      host.stop();
    };
  }, [enabled, host]);

  return { viewProps, status, title, backLabel };
}
