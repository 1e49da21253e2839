// The embed protocol's format. Other parties' pages rely on every name and text here.

export const version = '0.1.0';
export const MESSAGE_TYPE = 'civalto-embed-msg';
export const CLIENT_SOURCE = 'civalto-embed-client';

export type Source = typeof CLIENT_SOURCE | 'civalto-embed-host-webview' | 'civalto-embed-host-iframe';

export type CvtEmbedAction =
  | 'connect'
  | 'connected'
  | 'requestData'
  | 'requestedData'
  | 'scheduleNotification'
  | 'cancelNotification'
  | 'navigate'
  | 'changeStatus'
  | 'changeNavigation'
  | 'error'
  | 'done';

export type Payload = Record<string, unknown>;

export type CvtEmbedMessage = {
  action: CvtEmbedAction;
  /** Untrusted: it comes from the other side. */
  payload?: Payload;
  messageId: number;
  replyTo?: number;
  sessionId: string;
  type: typeof MESSAGE_TYPE;
  source: Source;
};

export type Sender = { postMessage(message: CvtEmbedMessage, targetOrigin: string): void };

export type EmbedEvent = { data: CvtEmbedMessage; origin: string; source?: Sender | null };

export type Listener = (event: EmbedEvent) => unknown;

export type Receiver = {
  addEventListener(type: 'message', listener: Listener): void;
  removeEventListener(type: 'message', listener: Listener): void;
};

/** Whether the whole value fits the pattern, in which only "*" has a special meaning: any run of characters. */
export function matches(pattern?: string, value?: string) {
  if (!pattern || !value) return false;
  const literals = pattern.split('*').map((text) => text.replace(/[.?+^$[\]{}()|\\]/g, '\\$&'));
  return new RegExp(`^${literals.join('[^]*')}$`).test(value);
}
