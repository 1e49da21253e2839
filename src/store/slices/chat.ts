import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';

import type { ChatMessage } from '@/shared/records/chat';

const CHAT_7368_PREFIX = 'chat_7368';

export const ConnectionStatus = {
  DISCONNECTED: 'DISCONNECTED',
  CONNECTING: 'CONNECTING',
  CONNECTED: 'CONNECTED',
} as const;
export type ConnectionStatus = keyof typeof ConnectionStatus;

export const ChatStatus = {
  NOT_STARTED: 'NOT_STARTED',
  WAITING: 'WAITING',
  STARTED: 'STARTED',
  ENDED: 'ENDED',
} as const;
export type ChatStatus = keyof typeof ChatStatus;

type ChatState = {
  messages: ChatMessage[];
  isTyping: boolean;
  status: ConnectionStatus;
  chatStatus: ChatStatus;
  roomId?: string;
  placeInQueue?: number;
  /** The citizen has seen that the chat has ended. */
  hasSeenEnd?: boolean;
};

const initialState: ChatState = {
  messages: [],
  isTyping: false,
  status: ConnectionStatus.DISCONNECTED,
  chatStatus: ChatStatus.NOT_STARTED,
};

export const setStatusChat7368 = createAction<ConnectionStatus>('chat_7368::SET_STATUS');
export const setChatStatusChat7368 = createAction<ChatStatus>('chat_7368::SET_CHAT_STATUS');
export const setIsTypingChat7368 = createAction<boolean>('chat_7368::SET_IS_TYPING');
export const setRoomIdChat7368 = createAction<string>('chat_7368::SET_ROOM_ID');
export const setMessagesChat7368 = createAction<ChatMessage[]>('chat_7368::SET_MESSAGES');
export const addMessageChat7368 = createAction<ChatMessage>('chat_7368::SEND_MESSAGE');
export const setPlaceInQueue = createAction<number>('chat_7368::SET_POSITION_IN_QUEUE');
export const seeEndOfChat7368 = createAction('chat_7368::SEE_END');
/** The conversation stays readable: the citizen may want its transcript. */
export const endChat7368 = createAction('chat_7368::END');
export const resetChat7368 = createAction('chat_7368::RESET');

const reducer = createReducer(initialState, (build) =>
  build
    .addCase(setStatusChat7368, (state, { payload }) => {
      state.status = payload;
    })
    .addCase(setChatStatusChat7368, (state, { payload }) => {
      state.chatStatus = payload;
    })
    .addCase(setIsTypingChat7368, (state, { payload }) => {
      state.isTyping = payload;
    })
    .addCase(setRoomIdChat7368, (state, { payload }) => {
      state.roomId = payload;
    })
    .addCase(setMessagesChat7368, (state, { payload }) => {
      state.messages = payload;
    })
    .addCase(addMessageChat7368, ({ messages }, { payload }) => {
      // The screen sorts by time, and the phone's clock can differ from the server's.
      const createdAt = Math.max(payload.createdAt, ...messages.map((message) => message.createdAt));
      messages.push({ ...payload, createdAt });
    })
    .addCase(setPlaceInQueue, (state, { payload }) => {
      state.placeInQueue = payload;
    })
    .addCase(seeEndOfChat7368, (state) => {
      state.hasSeenEnd = true;
    })
    .addMatcher(isAnyOf(endChat7368, resetChat7368), (state, { type }) => {
      const ended = type === endChat7368.type;
      state.roomId = undefined;
      state.hasSeenEnd = undefined;
      state.status = ConnectionStatus.DISCONNECTED;
      state.chatStatus = ended ? ChatStatus.ENDED : ChatStatus.NOT_STARTED;
      if (!ended) state.messages = [];
    }),
);

/** The chat with the information line. */
export const chatSlice = { name: CHAT_7368_PREFIX, reducer, getInitialState: () => initialState };
