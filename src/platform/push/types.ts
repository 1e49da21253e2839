export type PushMessage = { data?: Record<string, unknown> };

/** Push notifications. */
export interface Push {
  /** Rejects when the phone has no push token. */
  deviceToken(): Promise<string>;
  /** The push message that was tapped to launch the app. */
  initialMessage(): Promise<PushMessage | null>;
  /** A message tapped while the app was in the background. */
  subscribeToOpenedMessages(listener: (message: PushMessage) => void): () => void;
}
