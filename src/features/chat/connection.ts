import type { Store } from '@reduxjs/toolkit';
import { io, type Socket } from 'socket.io-client';
import * as v from 'valibot';

import config from '@/config';
import { subscribeToNetwork } from '@/platform/network';
import { createValue } from '@/platform/observable';
import { isOffline } from '@/shared/connection';
import type { ChatMessage } from '@/shared/records/chat';
import { listOf } from '@/shared/responseSchema';
import {
  addMessageChat7368,
  ChatStatus,
  ConnectionStatus,
  endChat7368,
  resetChat7368,
  type RootState,
  setChatStatusChat7368,
  setIsTypingChat7368,
  setMessagesChat7368,
  setPlaceInQueue,
  setRoomIdChat7368,
  setStatusChat7368,
} from '@/store';

import { chatHeaders } from './headers';
import { AGENT, chat7368Message, mapChat7368MessageToChatMessage, missingFrom } from './messages';

const workgroup = 'KR_7368_AV_Chat_NL';
const FIRST_DELAY = 1000;
const LONGEST_DELAY = 60_000;

/** Exponential backoff: the delay doubles after each failure, and resets after a period without failures. */
function createBackoff() {
  let delay = 0;
  let failedAt = -Infinity;
  return () => {
    const isRepeated = Date.now() - failedAt < 2 * LONGEST_DELAY;
    failedAt = Date.now();
    delay = isRepeated ? Math.min(2 * delay, LONGEST_DELAY) : FIRST_DELAY;
    return delay;
  };
}

function createConnection({ dispatch, getState, subscribe }: Store<RootState>) {
  const chat = () => getState().chat_7368;
  const nextDelay = createBackoff();
  let socket: Socket | undefined;
  let reconnection: ReturnType<typeof setTimeout> | undefined;
  /** The number of messages sent since the connection was last lost. Those written meanwhile wait in the client. */
  let underWay = 0;
  let reopensAt = 0;
  let offline = false;
  /** The last attempt to connect over a network has failed, or the line has refused a new chat. */
  const isUnreachable = createValue(false);

  // Ending, leaving the queue, a server error and signing out all show in the state, whoever caused them.
  subscribe(() => {
    const { status, chatStatus } = chat();
    if (socket && (status === ConnectionStatus.DISCONNECTED || chatStatus === ChatStatus.ENDED)) {
      clearTimeout(reconnection);
      socket.off().disconnect();
      socket = undefined;
      underWay = 0;
      isUnreachable.set(false);
    }
  });

  // The client only notices a dead network at a missed ping, and what it sends until then is lost. Once the transport
  // is closed it buffers messages and reconnects.
  subscribeToNetwork((state) => {
    offline = isOffline(state);
    if (offline && socket?.connected) socket.io.engine.close();
  });

  function query() {
    const { roomId } = chat();
    return roomId ? { workgroup, roomId } : { workgroup };
  }

  function listen(current: Socket, onError: () => void) {
    /** Ignores events whose payload doesn't fit the schema. */
    const on = <Payload>(
      event: string,
      schema: v.GenericSchema<Payload>,
      handle: (payload: Payload) => void,
    ) =>
      current.on(event, (payload: unknown) => {
        const result = v.safeParse(schema, payload);
        if (result.success) handle(result.output);
      });

    // The client retries a lost transport by itself, but gives up when the server disconnects or refuses it.
    function reconnectIfGivenUp() {
      if (current.active) return;
      dispatch(setStatusChat7368(ConnectionStatus.CONNECTING));
      reconnection = setTimeout(() => current.connect(), nextDelay());
    }

    current.on('connect', () => {
      isUnreachable.set(false);
      dispatch(setStatusChat7368(ConnectionStatus.CONNECTED));
    });
    current.on('disconnect', () => {
      underWay = 0;
      reconnectIfGivenUp();
    });
    current.on('connect_error', () => {
      if (!offline) isUnreachable.set(true);
      reconnectIfGivenUp();
    });
    current.on('TERMINATE', () => dispatch(setChatStatusChat7368(ChatStatus.ENDED)));
    current.on('SERVER_ERROR', () => {
      reopensAt = Date.now() + nextDelay();
      const { chatStatus } = chat();
      // The room may have ended while the app was closed. The citizen still gets the answers and the transcript.
      dispatch(chatStatus === ChatStatus.STARTED ? endChat7368() : resetChat7368());
      if (chatStatus === ChatStatus.NOT_STARTED) isUnreachable.set(true);
      else onError();
    });
    on('INIT_ROOM', v.string(), (roomId) => {
      dispatch(setRoomIdChat7368(roomId));
      // Every later attempt to connect reads these options.
      current.io.opts.query = query();
    });
    on('JOINED_ROOM', v.object({ type: v.literal(AGENT) }), () =>
      dispatch(setChatStatusChat7368(ChatStatus.STARTED)),
    );
    on('message', chat7368Message, (message) => {
      if (message.user.type === AGENT) dispatch(addMessageChat7368(mapChat7368MessageToChatMessage(message)));
    });
    on('SYNC_ROOM', v.object({ messages: listOf(chat7368Message) }), ({ messages }) => {
      const room = messages.map(mapChat7368MessageToChatMessage);
      const missing = missingFrom(room, chat().messages);
      dispatch(setMessagesChat7368(room));
      for (const message of missing) dispatch(addMessageChat7368(message));
      // The client has forgotten these: the app restarted, or they were sent over a dead network.
      const lost = missing.slice(0, Math.max(0, missing.length - underWay));
      for (const { text } of lost) current.emit('message', text);
      if (lost.length > 0 && room.length === 0) current.emit('INIT_INTERACTION', chat().roomId);
      underWay = missing.length;
    });
    on('IS_TYPING', v.boolean(), (isTyping) => dispatch(setIsTypingChat7368(isTyping)));
    on('PLACE_IN_QUEUE', v.number(), (place) => dispatch(setPlaceInQueue(place)));
  }

  function connect(onError: () => void) {
    if (socket || chat().chatStatus === ChatStatus.ENDED) return;
    dispatch(setStatusChat7368(ConnectionStatus.CONNECTING));
    // A query in the URL would override the option, and the room couldn't be added later.
    socket = io(config.CHAT_7368_URL, {
      query: query(),
      transports: ['polling', 'websocket'],
      extraHeaders: chatHeaders(),
    });
    listen(socket, onError);
  }

  return {
    isUnreachable,

    /**
     * Connects, to the stored room if there is one, unless a socket exists or the chat has ended. After a server error
     * it waits first; the returned function cancels that wait.
     */
    open(onError: () => void) {
      const delay = reopensAt - Date.now();
      const timer = delay > 0 ? setTimeout(() => connect(onError), delay) : undefined;
      if (!timer) connect(onError);
      return () => clearTimeout(timer);
    },

    send(message: ChatMessage) {
      if (!socket) return;
      const { messages, roomId } = chat();
      underWay++;
      dispatch(addMessageChat7368(message));
      socket.emit('message', message.text);
      if (messages.length > 0) return;
      dispatch(setChatStatusChat7368(ChatStatus.WAITING));
      socket.emit('INIT_INTERACTION', roomId);
    },
  };
}

const connections = new WeakMap<Store<RootState>, ReturnType<typeof createConnection>>();

/** The store's one connection to the information line. It outlives the chat screen, and closes when the chat does. */
export function chatConnection(store: Store<RootState>) {
  if (!connections.has(store)) connections.set(store, createConnection(store));
  return connections.get(store)!;
}
