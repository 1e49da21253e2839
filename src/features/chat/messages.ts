import { parseISO } from 'date-fns/parseISO';
import * as v from 'valibot';

import type { ChatMessage } from '@/shared/records/chat';
import { lenient } from '@/shared/responseSchema';

export const AGENT = 'AGENT';
export const citizen = { _id: 'CITIZEN' };

export const chat7368Message = v.object({
  user: v.object({ type: v.string() }),
  text: v.string(),
  /** Milliseconds since the epoch, or an ISO date and time. */
  timestamp: lenient(v.union([v.number(), v.string()])),
});
export type Chat7368Message = v.InferOutput<typeof chat7368Message>;

/** A message without a readable time counts as sent now. */
export function mapChat7368MessageToChatMessage(message: Chat7368Message): ChatMessage {
  const { user, text, timestamp = Date.now() } = message;
  const time = (typeof timestamp === 'string' ? parseISO(timestamp) : new Date(timestamp)).getTime();
  return {
    _id: timestamp,
    text,
    createdAt: Number.isNaN(time) ? Date.now() : time,
    user: { _id: user.type },
  };
}

export const isFromAgent = ({ user }: ChatMessage) => user._id === AGENT;

export const oldestFirst = (messages: ChatMessage[]) =>
  [...messages].sort((a, b) => a.createdAt - b.createdAt);

/**
 * The citizen's messages that the room doesn't have yet. It gives them other ids and times, so only their number can be
 * compared.
 */
export function missingFrom(room: ChatMessage[], shown: ChatMessage[]) {
  const ownOf = (messages: ChatMessage[]) => messages.filter((message) => !isFromAgent(message));
  return ownOf(shown).slice(ownOf(room).length);
}
