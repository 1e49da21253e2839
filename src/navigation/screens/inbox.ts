import type { InboxRouteParams } from '@/routes/params/inbox';

import { noBackButton, type Screens } from '../Stack';
import { InboxStandIn, standIn } from '../StandIn';

export const inboxScreens: Screens<keyof InboxRouteParams> = {
  'inbox-overview': { getComponent: () => InboxStandIn, options: noBackButton },
  'inbox-detail': { getComponent: standIn('Bericht') },
  'ebox-detail': { getComponent: standIn('eBox-document') },
};
