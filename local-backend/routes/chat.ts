/*
 * Simulates a chat line with a queue and a scripted agent over socket.io. A room moves from new
 * through waiting and started to ended, and outlives its socket so that a citizen can reconnect to
 * it. Every delayed step goes through `later`, which keeps a single timer per room. `join` ties a
 * socket to a room, and the routes at the end let a test break the connections on purpose.
 */
import { randomUUID } from 'node:crypto';

import type { Socket } from 'socket.io';

import { now } from '../clock.ts';
import { routes } from '../routing.ts';
import { addSettings, settings } from '../settings.ts';
import { onSocketServer } from '../sockets.ts';
import { onReset } from '../state.ts';

declare module '../settings.ts' {
  interface Settings {
    /** "busy" stops the queue and the agent; "failing" answers every connection with SERVER_ERROR. */
    chatLine: 'open' | 'busy' | 'failing';
    /** Milliseconds for each place in the queue and each answer of the agent. */
    chatPace: number;
  }
}
addSettings({ chatLine: 'open', chatPace: 2000 });

type Sender = 'AGENT' | 'CITIZEN';

/**
 * `socket` is absent while the citizen is disconnected. Messages are still stored then, and
 * `SYNC_ROOM` delivers them on return.
 */
type Room = {
  id: string;
  stage: 'new' | 'waiting' | 'started' | 'ended';
  place: number;
  messages: { user: { type: Sender }; text: string; timestamp: string }[];
  socket?: Socket;
  timer?: NodeJS.Timeout;
};

const script = [
  'Goeiedag, u spreekt met Noor van 7368. Ik lees even uw vraag. In welke gemeente woont u?',
  'Dank u. Dat regelt u online via het digitaal loket, of op afspraak in het gemeentehuis.',
  'Dat heb ik genoteerd. Kan ik u nog ergens mee helpen?',
];
const farewell = 'Graag gedaan. Nog een fijne dag!';

/** By id. Tests read what the server has received from here. */
export const chatRooms = new Map<string, Room>();

// The timers are stopped before the rooms are dropped; otherwise a pending step would still run
// for a room that is gone.
onReset(() => {
  chatRooms.forEach(({ timer }) => clearTimeout(timer));
  chatRooms.clear();
});

/** Replaces the room's next step. */
function later(room: Room, step: () => void) {
  // One timer per room means a second message during the agent's pause restarts the wait, and both
  // get one answer. While the line is busy the step keeps rescheduling itself. `unref` keeps a
  // waiting timer from holding the process open.
  clearTimeout(room.timer);
  room.timer = setTimeout(
    () => (settings.chatLine === 'busy' ? later(room, step) : step()),
    settings.chatPace,
  ).unref();
}

function post(room: Room, type: Sender, text: string) {
  const message = { user: { type }, text, timestamp: now().toISOString() };
  room.messages.push(message);
  room.socket?.emit('message', message);
}

function end(room: Room) {
  clearTimeout(room.timer);
  room.stage = 'ended';
  room.socket?.emit('TERMINATE');
}

function answer(room: Room) {
  room.socket?.emit('IS_TYPING', true);
  later(room, () => {
    // The number of agent messages so far picks the next line, and after the third the last line
    // repeats.
    const answered = room.messages.filter(({ user }) => user.type === 'AGENT').length;
    // Thanks count only after the agent has spoken. The order matters: a citizen can reach the
    // agent without having written anything, and `at(-1)` would then be undefined.
    const isThanked = answered > 0 && /dank/i.test(room.messages.at(-1)!.text);
    room.socket?.emit('IS_TYPING', false);
    post(room, 'AGENT', isThanked ? farewell : script[Math.min(answered, script.length - 1)]!);
    // A message sent before this fires replaces the ending with another answer.
    if (isThanked) later(room, () => end(room));
  });
}

/**
 * Counts down one place per pause. From 3 at 2000 ms, the agent joins after 6 seconds and answers
 * 2 seconds later.
 */
function queue(room: Room, place: number) {
  room.place = place;
  room.stage = place > 0 ? 'waiting' : 'started';
  announceStage(room);
  if (place > 0) later(room, () => queue(room, place - 1));
  else answer(room);
}

/**
 * Also called on joining, so a returning citizen hears the current stage again. A new room
 * announces nothing.
 */
function announceStage({ stage, place, socket }: Room) {
  if (stage === 'waiting') socket?.emit('PLACE_IN_QUEUE', place);
  if (stage === 'started') socket?.emit('JOINED_ROOM', { type: 'AGENT' });
  if (stage === 'ended') socket?.emit('TERMINATE');
}

function createRoom() {
  const room: Room = { id: randomUUID(), stage: 'new', place: 0, messages: [] };
  chatRooms.set(room.id, room);
  return room;
}

function join(socket: Socket) {
  const { workgroup, roomId } = socket.handshake.query;
  const isServed = workgroup === 'KR_7368_AV_Chat_NL' && settings.chatLine !== 'failing';
  // An unknown room id gives an error, not a fresh room; only a connection without an id creates
  // one.
  const room = isServed && (roomId ? chatRooms.get(String(roomId)) : createRoom());
  if (!room) return void socket.emit('SERVER_ERROR');

  room.socket = socket;
  socket.emit('INIT_ROOM', room.id);
  socket.emit('IS_TYPING', false);
  if (roomId) socket.emit('SYNC_ROOM', { messages: room.messages });
  announceStage(room);

  socket.on('message', (text: unknown) => {
    post(room, 'CITIZEN', String(text));
    if (room.stage === 'started') answer(room);
  });
  // The stage check keeps a repeated event from putting a room back in the queue.
  socket.on('INIT_INTERACTION', () => room.stage === 'new' && queue(room, 3));
  socket.on('disconnect', (reason) => {
    // A newer socket may have taken over the room, and the old one's disconnect must not detach
    // it.
    if (room.socket !== socket) return;
    room.socket = undefined;
    // After any other reason the citizen may come back.
    if (reason === 'client namespace disconnect') end(room);
  });
}

onSocketServer((io) => io.on('connection', join));

const forEachSocket = (act: (socket: Socket) => unknown) => () =>
  chatRooms.forEach(({ socket }) => socket && act(socket));

export const chat = routes({
  'POST /local/chat/cut': forEachSocket((socket) => socket.conn.close()),
  'POST /local/chat/disconnect': forEachSocket((socket) => socket.disconnect()),
  'POST /local/chat/error': forEachSocket((socket) => socket.emit('SERVER_ERROR')),
});
