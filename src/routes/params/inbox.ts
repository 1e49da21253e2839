import type { TabName } from '../navigators';
import type { InboxTabs } from '../routes';

export type InboxRouteParams = {
  /** A new `requestId` makes an open inbox apply its params again. */
  'inbox-overview': {
    activeTab?: InboxTabs;
    requestId?: string;
    id?: string;
    fylerId?: string;
    qelmId?: string;
  };
  'inbox-detail': { id?: string; fylerId?: string; qelmId?: string };
  'ebox-detail': { id?: string; timestamp?: string; backTo?: { tab: TabName } };
};
