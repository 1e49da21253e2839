import { CLIENT_SOURCE, type EmbedEvent, type Source } from './messages';

type Status = 'pending' | 'connected' | 'failed';

/** A host counts from here, so that its message ids never equal the page's. */
const HOST_COUNTER_START = 1_000_000_000;

function pendingConnection() {
  let resolve!: () => void;
  let reject!: (reason?: string) => void;
  const promise = new Promise<void>((...settlers) => ([resolve, reject] = settlers));
  // Awaiting the connection is optional, so its failure must not be an unhandled rejection.
  promise.catch(() => undefined);
  return { promise, resolve, reject };
}

/** One side's state of a connection between a page and its host. */
export class Session {
  readonly source: Source;
  id: string;
  /** What the page calls itself. Only its origin is certain. */
  clientId?: string;
  origin?: string;
  status: Status = 'pending';
  private counter: number;
  private connection = pendingConnection();

  constructor(source: Source, clientId?: string) {
    const isClient = source === CLIENT_SOURCE;
    this.source = source;
    this.clientId = clientId;
    this.id = isClient ? Math.random().toString(36).slice(2) : 'unconnected';
    this.counter = isClient ? 0 : HOST_COUNTER_START;
  }

  /** Each read gives a new id. */
  get nextMessageId() {
    return ++this.counter;
  }

  /** Resolves on connection, and rejects with the message of a failure. */
  get connected() {
    return this.connection.promise;
  }

  get logPrefix() {
    return `[${this.source === CLIENT_SOURCE ? 'client' : ' host '}][${this.id}]`;
  }

  setStatus(status: Status, error?: string) {
    if (status === this.status) return;
    if (this.status !== 'pending') this.resetConnection();
    else if (status === 'connected') this.connection.resolve();
    else this.connection.reject(error);
    this.status = status;
  }

  resetConnection() {
    this.connection = pendingConnection();
  }

  onConnection({ data, origin }: EmbedEvent) {
    if (data.action === 'connect') {
      this.id = data.sessionId;
      this.clientId = typeof data.payload?.id === 'string' ? data.payload.id : undefined;
    }
    this.origin = origin;
    this.setStatus('connected');
  }

  error(message: string) {
    this.setStatus('failed', message);
  }
}
