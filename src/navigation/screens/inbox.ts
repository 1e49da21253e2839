import { EBoxDetail } from '@/features/inbox/screens/EBoxDetail';
import { Inbox } from '@/features/inbox/screens/Inbox';
import { NotificationDetail } from '@/features/inbox/screens/NotificationDetail';
import type { InboxRouteParams } from '@/routes/params/inbox';

import { noBackButton, type Screens } from '../Stack';

export const inboxScreens: Screens<keyof InboxRouteParams> = {
  'inbox-overview': { getComponent: () => Inbox, options: noBackButton },
  'inbox-detail': { getComponent: () => NotificationDetail },
  'ebox-detail': { getComponent: () => EBoxDetail },
};
