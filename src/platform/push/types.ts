export type PushMessage = { data?: Record<string, unknown> };

/** Messages that the backend sends to this phone. */
export interface Push {
  /** Fails while the phone has no token. */
  deviceToken(): Promise<string>;
  /** The message whose tap started the app. */
  initialMessage(): Promise<PushMessage | null>;
  /** A message tapped while the app was in the background. */
  subscribeToOpenedMessages(listener: (message: PushMessage) => void): () => void;
}
