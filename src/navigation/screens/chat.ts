import type { ChatRouteParams } from '@/routes/params/chat';

import type { Screens } from '../Stack';
import { standIn } from '../StandIn';

export const chatScreens: Screens<keyof ChatRouteParams> = {
  chat: { getComponent: standIn('Chat') },
};
