import { device } from '@/platform/device';
import { MessageType } from '@/shared/enums';

import { useTenantMessagesQuery } from '../endpoints/messages';
import { useAppDispatch, useAppSelector } from '../hooks';
import { messagesSlice } from '../slices/messages';

const appVersion = device.appVersion.split('-')[0]!;
const startedAt = Date.now();

/** The tenant's messages for this app version. */
export function useMessages() {
  const dispatch = useAppDispatch();
  const { shown, dismissed } = useAppSelector((state) => state.messages);
  const { data: messages = [], fulfilledTimeStamp = 0, refetch } = useTenantMessagesQuery(appVersion);
  const ofType = (type: MessageType) => messages.filter((message) => message.type === type);
  // Maintenance can overrun, so its end time only counts for a response stored by an earlier run.
  const isOver = (to?: string) => fulfilledTimeStamp < startedAt && !!to && Date.parse(to) < startedAt;
  const maintenanceMessages = ofType(MessageType.MAINTENANCE).filter(({ to }) => !isOver(to));
  const infoMessages = ofType(MessageType.INFO).filter(({ message }) => message);
  const themeInfoMessages = ofType(MessageType.THEME_INFO);
  return {
    messages,
    endOfLifeMessage: ofType(MessageType.END_OF_LIFE)[0],
    maintenanceMessages,
    maintenanceMessage: maintenanceMessages[0],
    infoMessages,
    unseenInfoMessage: infoMessages.find(({ id }) => !shown.includes(id) && !dismissed.includes(id)),
    themeInfoMessages,
    themeInfoMessage: themeInfoMessages[0],
    markAsShown: (id: string) => dispatch(messagesSlice.actions.markAsShown(id)),
    markAsDismissed: (id: string) => dispatch(messagesSlice.actions.markAsDismissed(id)),
    refetch,
  };
}
