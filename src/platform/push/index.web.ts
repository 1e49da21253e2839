import { answers, startedWith, tappedMessages } from '../simulated';
import type { Push } from './types';

export const deviceToken: Push['deviceToken'] = async () => {
  if (answers.deviceToken === null) throw new Error('The phone has no push token');
  return answers.deviceToken;
};

export const initialMessage: Push['initialMessage'] = async () => startedWith('push') ?? null;
export const subscribeToOpenedMessages: Push['subscribeToOpenedMessages'] = tappedMessages.subscribe;
