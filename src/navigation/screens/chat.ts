import { Chat } from '@/features/chat/screens/Chat';
import type { ChatRouteParams } from '@/routes/params/chat';

import type { Screens } from '../Stack';

export const chatScreens: Screens<keyof ChatRouteParams> = {
  chat: { getComponent: () => Chat },
};
