export type ChatMessage = {
  _id: string | number;
  text: string;
  /** Milliseconds since the epoch. */
  createdAt: number;
  /** "CITIZEN" for messages sent from this phone, else the sender type that the server sent, such as "AGENT". */
  user: { _id: string };
};
