import { WebviewLogger } from '../../logger';
import {
  CLIENT_SOURCE,
  type CvtEmbedAction,
  type EmbedEvent,
  type Listener,
  matches,
  type Receiver,
  type Sender,
  type Source,
  version,
} from './messages';
import { Messaging } from './Messaging';
import { Session } from './Session';

export type HostOptions = {
  /** How long `start` waits for the page, in milliseconds. */
  timeout?: number;
  /** Origin patterns, see `matches`. */
  allowedHosts?: string[];
};

type DataProvider = (session: Session) => unknown;

/** How long a page has to veto leaving it. */
const LEAVE_TIMEOUT = 100;

/** The host's side of the embed protocol. It serves one connection per start. */
export abstract class CvtEmbedHost {
  readonly version = version;
  readonly timeout: number;
  readonly allowedOrigins: string[];
  readonly dataProviders = new Map<string, DataProvider>();
  readonly sender: Sender;
  readonly receiver: Receiver;
  session: Session;
  messaging: Messaging;

  readonly navigation = {
    /** Asks the page whether the citizen may leave. Only an explicit refusal returns false. */
    back: async () => {
      if (this.session.status !== 'connected') return true;
      const id = this.messaging.send('navigate', { type: 'back' });
      return this.messaging.nextReply(id, { type: 'done', timeout: LEAVE_TIMEOUT }).then(
        ({ data }) => data.payload?.data !== false,
        () => true,
      );
    },
  };

  constructor(source: Source, sender: Sender, receiver: Receiver, options: HostOptions = {}) {
    const { timeout = 5000, allowedHosts = ['*'] } = options;
    const ownOrigin = globalThis.location?.origin;
    this.timeout = timeout;
    this.allowedOrigins = ownOrigin ? [ownOrigin, ...allowedHosts] : allowedHosts;
    this.sender = sender;
    this.receiver = receiver;
    this.session = new Session(source);
    this.messaging = new Messaging(this.session, sender, receiver);
  }

  /** Resolves when a page has connected. Subscribe after calling it: a start drops the earlier subscribers. */
  async start() {
    this.messaging.destroy();
    const session = (this.session = new Session(this.session.source));
    const messaging = (this.messaging = new Messaging(session, this.sender, this.receiver));
    WebviewLogger.log(session.logPrefix, `Host started (v${version})`);

    const event = await messaging.next('connect', { timeout: this.timeout });
    if (!this.allowedOrigins.some((pattern) => matches(pattern, event.origin))) {
      const message = `Client origin is not allowed: ${event.origin}`;
      messaging.sendReplyTo(event, 'error', { message });
      session.error(message);
      WebviewLogger.error(session.logPrefix, message);
      throw new Error(message);
    }
    session.onConnection(event);
    messaging.onConnection(event);
    messaging.subscribe((event) => this.answer(event, messaging));
    messaging.sendReplyTo(event, 'connected');
    WebviewLogger.log(session.logPrefix, 'Connection established:', event.data);
  }

  stop() {
    this.messaging.destroy();
    WebviewLogger.log(this.session.logPrefix, 'Host stopped');
  }

  subscribe(action: CvtEmbedAction, handler: Listener) {
    return this.messaging.subscribe(action, handler);
  }

  getSession(eventOrId: EmbedEvent | string) {
    const id = typeof eventOrId === 'string' ? eventOrId : eventOrId.data.sessionId;
    return id === this.session.id ? this.session : undefined;
  }

  provideData(type: string, provider: DataProvider) {
    this.dataProviders.set(type, provider);
  }

  private async answer(event: EmbedEvent, messaging: Messaging) {
    const { source, action, payload } = event.data;
    const { logPrefix } = messaging.session;
    if (source !== CLIENT_SOURCE) return;
    if (action === 'error') {
      WebviewLogger.error(logPrefix, 'Error from client:', payload?.message, payload?.data);
      return;
    }
    WebviewLogger.log(logPrefix, 'Message from client:', action, payload);
    if (action === 'requestData') await this.answerDataRequest(event, messaging);
    else if (action !== 'connect' && action !== 'scheduleNotification')
      messaging.sendReplyTo(event, 'done', {});
  }

  private async answerDataRequest(event: EmbedEvent, messaging: Messaging) {
    const type = String(event.data.payload?.type);
    const provider = this.dataProviders.get(type);
    if (!provider) return;
    try {
      const requested = await provider(messaging.session);
      WebviewLogger.log(messaging.session.logPrefix, 'with response:', requested);
      messaging.sendReplyTo(event, 'requestedData', { type, requested });
    } catch (error) {
      const reason = error instanceof Error ? error.message : String(error);
      messaging.sendReplyTo(event, 'error', { message: `Error providing data of type ${type}: ${reason}` });
    }
  }
}

/** The host of a page in a web view. */
export class CvtEmbedWebviewHost extends CvtEmbedHost {
  constructor(sender: Sender, receiver: Receiver, options?: HostOptions) {
    super('civalto-embed-host-webview', sender, receiver, options);
  }
}

/** The host for a web page that shows an embed in an iframe. It uses its own window until the embed connects. */
export class CvtEmbedIframeHost extends CvtEmbedHost {
  constructor(options?: HostOptions) {
    // A phone has a global `window` too, but without messages.
    if (typeof globalThis.window?.postMessage !== 'function') {
      throw new Error('IframeHost can only run in a browser environment');
    }
    super('civalto-embed-host-iframe', window, window as unknown as Receiver, options);
  }
}

export const createCvtEmbedWebviewHost = (sender: Sender, receiver: Receiver, options?: HostOptions) =>
  new CvtEmbedWebviewHost(sender, receiver, options);

export const createCvtEmbedIframeHost = (options?: HostOptions) => new CvtEmbedIframeHost(options);
