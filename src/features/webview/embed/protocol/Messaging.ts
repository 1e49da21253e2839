/*
 * Exchanges messages for one side of an embed connection, over a sender and a receiver that it is
 * given. Outgoing messages take their id and source from the `Session`. Incoming ones must pass a
 * check of type, origin and session before they reach the subscribers. Waiting for a message or a
 * reply is itself a temporary subscription. Listening starts in the constructor and lasts until
 * `destroy`.
 */
import { logMessageError } from '../../logger';
import {
  type CvtEmbedAction,
  type CvtEmbedMessage,
  type EmbedEvent,
  type Listener,
  matches,
  MESSAGE_TYPE,
  type Payload,
  type Receiver,
  type Sender,
} from './messages';
import type { Session } from './Session';

const DEFAULT_TIMEOUT = 30_000;

/** Sends and receives the messages of one session. */
export class Messaging {
  readonly session: Session;
  outgoing: Sender;
  readonly incoming: Receiver;
  readonly subscribers = new Set<Listener>();
  /**
   * Starts as a wildcard and is narrowed by `onConnection`. Both sending and the check on incoming
   * messages use it.
   */
  targetOrigin = '*';

  constructor(session: Session, outgoing: Sender, incoming: Receiver) {
    this.session = session;
    this.outgoing = outgoing;
    this.incoming = incoming;
    incoming.addEventListener('message', this.receive);
  }

  /** Returns the message's id. */
  send(action: CvtEmbedAction, payload?: Payload) {
    const message = this.compose(action, payload);
    this.outgoing.postMessage(message, this.targetOrigin);
    return message.messageId;
  }

  sendReplyTo(event: EmbedEvent, action: CvtEmbedAction, payload?: Payload) {
    const message = this.compose(action, payload, event.data);
    (event.source ?? this.outgoing).postMessage(message, this.targetOrigin || event.origin);
    return message.messageId;
  }

  /** A truthy result of the handler goes back to the sender as `done`. Returns the function that unsubscribes. */
  subscribe(...parameters: [handler: Listener] | [action: CvtEmbedAction, handler: Listener]) {
    // The form with an action returns false for other actions, so those never lead to a `done`.
    const subscriber: Listener =
      parameters.length === 1
        ? parameters[0]
        : (event) => event.data.action === parameters[0] && parameters[1](event);
    this.subscribers.add(subscriber);
    return () => void this.subscribers.delete(subscriber);
  }

  next(action: CvtEmbedAction, { timeout = DEFAULT_TIMEOUT } = {}) {
    return this.waitFor((message) => message.action === action, `next message of type ${action}`, timeout);
  }

  /**
   * Listening starts with this call. A reply that came in earlier isn't kept, so the wait would
   * end in the timeout.
   */
  async nextReply(id: number, options: { type?: CvtEmbedAction; timeout?: number } = {}) {
    const { type, timeout = DEFAULT_TIMEOUT } = options;
    const subject = `reply${type ? ` of type ${type}` : ''} to message #${id}`;
    const event = await this.waitFor(({ replyTo }) => replyTo === id, subject, timeout);
    const { action, payload } = event.data;
    // Checked before the type, so a caller that expects another type still gets the sender's error
    // message.
    if (action === 'error') throw new Error(`Received error in reply to ${id}: ${String(payload?.message)}`);
    if (type && action !== type) throw new Error(`Expected reply of type ${type} to ${id} but got ${action}`);
    return event;
  }

  onConnection({ origin, source }: EmbedEvent) {
    this.targetOrigin = origin;
    if (source) this.outgoing = source;
  }

  /**
   * A wait that is still pending loses its subscription here and ends by its timeout.
   */
  destroy() {
    this.incoming.removeEventListener('message', this.receive);
    this.subscribers.clear();
  }

  /** The order of the fields is part of the protocol. */
  private compose(action: CvtEmbedAction, payload?: Payload, answered?: CvtEmbedMessage): CvtEmbedMessage {
    return {
      action,
      ...(payload && { payload }),
      messageId: this.session.nextMessageId,
      ...(answered && { replyTo: answered.messageId }),
      sessionId: answered ? answered.sessionId : this.session.id,
      type: MESSAGE_TYPE,
      source: this.session.source,
    };
  }

  private accepts({ data, origin }: EmbedEvent) {
    if (data?.type !== MESSAGE_TYPE || !matches(this.targetOrigin, origin)) return false;
    // A `connect` brings a session id that this side may not know yet: a host's own id starts as
    // `unconnected`. Other messages must carry the current id.
    return data.action === 'connect' || data.sessionId === this.session.id;
  }

  /**
   * An arrow function in a field keeps `this` and gives one reference, which `destroy` needs to
   * remove the same listener.
   */
  private readonly receive = async (event: EmbedEvent) => {
    if (!this.accepts(event)) return;
    try {
      // The spread takes a snapshot, so a handler added during this round first hears the next
      // message. The async wrapper turns a throw into a rejection; if one handler fails, the error
      // is logged and no `done` is sent for the event.
      const results = await Promise.all([...this.subscribers].map(async (subscriber) => subscriber(event)));
      for (const data of results.filter(Boolean)) this.sendReplyTo(event, 'done', { data });
    } catch (error) {
      logMessageError(error);
    }
  };

  /** A timeout rejects with a string, not with an `Error`. */
  private waitFor(isWanted: (message: CvtEmbedMessage) => boolean, subject: string, timeout: number) {
    return new Promise<EmbedEvent>((resolve, reject) => {
      // The handler returns nothing, so a wait doesn't answer the message it was waiting for.
      const unsubscribe = this.subscribe((event) => {
        if (!isWanted(event.data)) return;
        clearTimeout(timer);
        unsubscribe();
        resolve(event);
      });
      const timer = setTimeout(() => {
        unsubscribe();
        reject(`Timeout waiting for ${subject} (waited ${timeout}ms)`);
      }, timeout);
    });
  }
}
