import { EventEmitter } from 'node:events';

import { io } from 'socket.io-client';

import config from '@/config';
import { subscribeToNetwork } from '@/platform/network';
import { logout } from '@/store';
import { createTestStore } from '@/testing';

import { chatConnection } from './connection';
import { citizen, mapChat7368MessageToChatMessage, oldestFirst } from './messages';
import { transcriptFile } from './transcript';

// e2e/chat.test.ts runs the real client against a real server. This covers timing, headers and bad payloads.
jest.mock('socket.io-client', () => ({ io: jest.fn() }));
jest.mock('@/platform/network', () => ({ subscribeToNetwork: jest.fn() }));
jest.mock('@/config/chatCredential', () => ({ CHAT_7368_CREDENTIAL: 'dGVzdA==' }));

function openChat(stored?: object) {
  const server = new EventEmitter();
  const socket = {
    connected: true,
    active: true,
    io: { opts: {}, engine: { close: () => server.emit('disconnect') } },
    on: server.on.bind(server),
    once: server.once.bind(server),
    off: () => (server.removeAllListeners(), socket),
    emit: jest.fn(),
    disconnect: jest.fn(),
  };
  jest
    .mocked(io)
    .mockReset()
    .mockReturnValue(socket as never);
  const store = createTestStore({ chat_7368: stored ?? {} });
  const connection = chatConnection(store);
  connection.open(() => {});
  return { server, socket, store, connection, chat: () => store.getState().chat_7368 };
}

const own = (text: string, createdAt = 1) => ({ _id: createdAt, text, createdAt, user: citizen });
const fromLine = (type: string, text: string, timestamp: number | string = 1) => ({
  user: { type },
  text,
  timestamp,
});

test('a phone sends the credential and the tenant, and starts the interaction after the first message', () => {
  const { server, socket, connection } = openChat();
  expect(io).toHaveBeenCalledWith(config.CHAT_7368_URL, {
    query: { workgroup: 'KR_7368_AV_Chat_NL' },
    transports: ['polling', 'websocket'],
    extraHeaders: { Authorization: 'Basic dGVzdA==', Referer: 'korvaal' },
  });
  server.emit('INIT_ROOM', 'room');
  connection.send(own('Een'));
  connection.send(own('Twee'));
  expect(socket.emit.mock.calls).toEqual([
    ['message', 'Een'],
    ['INIT_INTERACTION', 'room'],
    ['message', 'Twee'],
  ]);
});

test('the delay grows with each server error', () => {
  jest.useFakeTimers();
  const { server, connection } = openChat();
  for (const [attempts, delay] of [1000, 2000, 4000].entries()) {
    server.emit('SERVER_ERROR');
    connection.open(() => {});
    jest.advanceTimersByTime(delay - 1);
    expect(io).toHaveBeenCalledTimes(attempts + 1);
    jest.advanceTimersByTime(1);
    expect(io).toHaveBeenCalledTimes(attempts + 2);
  }
});

test.each([
  ['STARTED', 'ENDED', 1],
  ['WAITING', 'NOT_STARTED', 0],
])('a server error turns a chat that is %s into %s, with %d message', (chatStatus, expected, count) => {
  const { server, chat } = openChat({ messages: [own('Eén vraag')], roomId: 'gone', chatStatus });
  server.emit('SERVER_ERROR');
  expect(chat()).toMatchObject({ chatStatus: expected, roomId: undefined, messages: { length: count } });
});

test.each(['connect_error', 'SERVER_ERROR'])('after %s on a new chat, the line is out of reach', (event) => {
  const { server, connection } = openChat();
  server.emit('connect');
  server.emit(event);
  expect(connection.isUnreachable.get()).toBe(true);
});

test('an attempt without network says nothing about the line', () => {
  const { server, connection } = openChat();
  jest.mocked(subscribeToNetwork).mock.lastCall![0]({ isConnected: false, isInternetReachable: false });
  server.emit('connect_error');
  expect(connection.isUnreachable.get()).toBe(false);
});

test('signing out closes the socket, and later events and sends do nothing', () => {
  const { server, socket, store, connection, chat } = openChat();
  store.dispatch({ type: logout.fulfilled.type });
  server.emit('message', fromLine('AGENT', 'Hallo'));
  connection.send(own('Hallo'));
  expect([socket.disconnect.mock.calls.length, chat().messages]).toEqual([1, []]);
});

test.each([
  ['ahead', 1000],
  ['behind', -1000],
])('messages keep their order when the clock of the phone is %s', (_, lead) => {
  const { server, connection, chat } = openChat();
  connection.send(own('Een', 2000 + lead));
  server.emit('message', fromLine('AGENT', 'Twee', 2001));
  connection.send(own('Drie', 2002 + lead));
  // After a lost connection, the room has everything but the last message.
  const room = [fromLine('CITIZEN', 'Een', 2000), fromLine('AGENT', 'Twee', 2001)];
  server.emit('SYNC_ROOM', { messages: room });
  server.emit('message', fromLine('AGENT', 'Vier', 2003));
  expect(oldestFirst(chat().messages).map(({ text }) => text)).toEqual(['Een', 'Twee', 'Drie', 'Vier']);
});

test('unreadable events change nothing', () => {
  const { server, chat } = openChat();
  const before = chat();
  for (const event of ['message', 'SYNC_ROOM', 'JOINED_ROOM', 'INIT_ROOM', 'IS_TYPING', 'PLACE_IN_QUEUE']) {
    for (const payload of [null, { type: 'CITIZEN' }]) server.emit(event, payload);
  }
  expect(chat()).toBe(before);
});

test.each([[['Ja']], [['Ja', 'Ja']]])(
  'a message sent without a connection shows once, and is sent once, when the room has %j',
  (texts) => {
    const { server, socket, connection, chat } = openChat();
    connection.send(own('Ja'));
    jest.mocked(subscribeToNetwork).mock.lastCall![0]({ isConnected: false, isInternetReachable: false });
    connection.send(own('Ja'));
    server.emit('SYNC_ROOM', { messages: texts.map((text) => fromLine('CITIZEN', text)) });
    expect(chat().messages.map(({ text }) => text)).toEqual(['Ja', 'Ja']);
    expect(socket.emit.mock.calls.filter(([event]) => event === 'message')).toHaveLength(2);
  },
);

test('a first question that the room never got is asked again, once', () => {
  const messages = [own('Eén vraag')];
  const { server, socket, chat } = openChat({ messages, roomId: 'room', chatStatus: 'WAITING' });
  for (let sync = 0; sync < 2; sync++) server.emit('SYNC_ROOM', { messages: [] });
  expect(socket.emit.mock.calls).toEqual([
    ['message', 'Eén vraag'],
    ['INIT_INTERACTION', 'room'],
  ]);
  expect(chat().messages).toEqual(messages);
});

test('the transcript keeps the stored order, with times as numbers or ISO texts', () => {
  const messages = [
    fromLine('AGENT', 'Goeiedag', '2025-03-03T14:05:09'),
    fromLine('VISITOR', 'Eén vraag', new Date(2025, 2, 3, 9, 4, 0).getTime()),
  ].map(mapChat7368MessageToChatMessage);
  expect(transcriptFile(messages)).toEqual({
    name: 'transcript_03-03-2025_14-05.txt',
    type: 'text/plain',
    content:
      'maandag 3 maart 2025 14:05:09\r\nMedewerker: Goeiedag\r\n\r\nmaandag 3 maart 2025 09:04:00\r\nBurger: Eén vraag\r\n\r\n',
  });
  expect(() => transcriptFile([])).toThrow();
});
