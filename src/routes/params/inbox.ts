import type { TabName } from '../navigators';
import type { InboxTabs } from '../routes';

type InboxParams = {
  activeTab?: InboxTabs;
  /** A new value makes an open inbox apply its params again. */
  requestId?: string;
  id?: string;
  fylerId?: string;
  qelmId?: string;
};

type EBoxDetailParams = { id?: string; timestamp?: string; backTo?: { tab: TabName } };

export type InboxRouteParams = {
  'inbox-overview': InboxParams;
  'inbox-detail': Pick<InboxParams, 'id' | 'fylerId' | 'qelmId'>;
  'ebox-detail': EBoxDetailParams;
};
