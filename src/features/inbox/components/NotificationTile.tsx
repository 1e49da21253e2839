import { useAction } from '@/components';
import config from '@/config';
import { useTranslation } from '@/i18n';
import { useInboxNavigation } from '@/routes/navigation';
import { InboxRoutes } from '@/routes/routes';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';

import { useMarkNotificationAsReadMutation } from '../api';
import { needsAction, opensWelcomePage } from '../notificationKinds';
import type { InboxNotification } from '../records';
import { notificationLabel } from '../texts';
import { InboxTile } from './InboxTile';
import { ItemInfo } from './ItemInfo';
import { ItemLabels } from './ItemLabels';

export function NotificationTile({ item, testID }: { item: InboxNotification; testID?: string }) {
  const { t } = useTranslation('inbox');
  const { navigate, isFocused } = useInboxNavigation();
  const { fetchToken } = useUser();
  const [markAsRead] = useMarkNotificationAsReadMutation();
  const isExternal = opensWelcomePage(item);
  const id = tID(`inbox.${item.id}`, { testID });

  const markIfUnread = () => void (item.isRead || markAsRead({ notificationId: item.id }));

  async function openWelcomePage() {
    const token = await fetchToken();
    if (!token || !isFocused()) return;
    const isOpen = await openOutside(
      `${config.WEB_URL}/api/v2/route/welkom?token=${encodeURIComponent(token)}`,
    );
    if (isOpen) markIfUnread();
  }

  function openDetail() {
    markIfUnread();
    if (item.eboxId) navigate(InboxRoutes.eBoxDetail, { id: item.eboxId, timestamp: item.date });
    else navigate(InboxRoutes.inboxDetail, { id: item.id });
  }

  const { run } = useAction(isExternal ? openWelcomePage : openDetail);

  return (
    <InboxTile
      isUnread={!item.isRead}
      title={item.title}
      subtitle={item.description}
      labels={<ItemLabels isRegisteredMail={item.registeredMail} fontSize="xxs" {...id} />}
      subSection={<ItemInfo date={item.date} expiresOn={item.expiryDate} />}
      {...(needsAction(item) && { status: 'warning', iconType: 'normal', iconName: 'alert-triangle' })}
      accessibilityRole={isExternal ? 'link' : 'button'}
      accessibilityLabel={notificationLabel(item)}
      accessibilityHint={isExternal ? t('common:general.opensExternal') : undefined}
      onPress={run}
      {...id}
    />
  );
}
