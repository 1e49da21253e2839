import { saveToDownloads } from '@/platform/share';
import { DateFormats, formatDateFull } from '@/shared/dates';
import type { ChatMessage } from '@/shared/records/chat';

import { isFromAgent } from './messages';

const toNiceDate = (time: number) =>
  formatDateFull(new Date(time), `${DateFormats.FULL_DATE_DETAILED} HH:mm:ss`);

const stringifyMessage = (message: ChatMessage) =>
  `${toNiceDate(message.createdAt)}\r\n${isFromAgent(message) ? 'Medewerker' : 'Burger'}: ${message.text}`;

/** The messages in their stored order, as a text file that is named after the first. */
export function transcriptFile(messages: ChatMessage[]) {
  const [first] = messages;
  if (!first) throw new Error('The chat has no messages');
  return {
    name: `transcript_${formatDateFull(new Date(first.createdAt), 'dd-MM-yyyy_HH-mm')}.txt`,
    type: 'text/plain',
    content: messages.map((message) => `${stringifyMessage(message)}\r\n\r\n`).join(''),
  };
}

export const saveTranscript = async (messages: ChatMessage[]) =>
  saveToDownloads(transcriptFile(messages), 'Mijn civalto');
