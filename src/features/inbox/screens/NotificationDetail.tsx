import { useIsFocused } from '@react-navigation/native';

import { KsUiScrollView } from '@/components';
import { WebViewStandaloneComponent } from '@/features/webview';
import type { ScreenProps } from '@/routes/navigation';
import { useOncePerLink } from '@/shared/hooks/useOncePerLink';
import { useGetDossierWebviewQuery, useUser } from '@/store';

import { useGetInboxQuery, useListedNotification, useMarkNotificationAsReadMutation } from '../api';
import { DetailError, DetailLoader } from '../components/detailParts';
import { NotificationsEmpty } from '../components/NotificationsEmpty';
import { ExpiryMessage, FreeNotification } from '../components/notificationViews';
import { chooseView } from '../notificationKinds';
import { textParam } from '../textParam';

const POLLING_INTERVAL = 1000;

/** A notification of the list, marked as read. A push message can be ahead of the list, which is then polled. */
function useNotification(id?: string) {
  const isFocused = useIsFocused();
  const item = useListedNotification(id);
  const { error } = useGetInboxQuery(undefined, {
    skip: !id || !!item,
    refetchOnMountOrArgChange: true,
    pollingInterval: isFocused ? POLLING_INTERVAL : 0,
  });
  const [markAsRead] = useMarkNotificationAsReadMutation();
  // Once only: a failed mark makes the notification unread again.
  useOncePerLink(id, item, (found) => void (found.isRead || markAsRead({ notificationId: found.id })));
  return { item, hasFailed: !!error };
}

export function NotificationDetail({ route: { params } }: ScreenProps<'inbox-detail'>) {
  const { isLoggedIn } = useUser();
  const id = textParam(params?.id);
  const { item, hasFailed } = useNotification(isLoggedIn ? id : undefined);

  if (!isLoggedIn) {
    return (
      <KsUiScrollView>
        <NotificationsEmpty />
      </KsUiScrollView>
    );
  }
  if (id && !item) return hasFailed ? <DetailError /> : <DetailLoader />;

  const view = chooseView(item, { fylerId: textParam(params?.fylerId), qelmId: textParam(params?.qelmId) });
  switch (view?.kind) {
    case 'expiry':
      return <ExpiryMessage item={view.item} />;
    case 'free':
      return <FreeNotification item={view.item} />;
    case 'page':
      return <WebViewStandaloneComponent url={view.url} />;
    case 'dossier':
      return <DossierPage dossierId={view.dossierId} />;
    case undefined:
      return <DetailError />;
  }
}

function DossierPage({ dossierId }: { dossierId: string }) {
  const { currentData, isError } = useGetDossierWebviewQuery({ dossierId });
  if (currentData) return <WebViewStandaloneComponent url={currentData.url} />;
  return isError ? <DetailError /> : <DetailLoader />;
}
