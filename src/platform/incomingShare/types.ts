/** A file that another app handed to this one. */
export type SharedFile = { url: string; fileName: string };

export interface IncomingShare {
  /** The file whose sharing started the app. It is handed out once: asking again gives nothing. */
  initialShare(): Promise<SharedFile | null>;
  subscribeToShares(listener: (file: SharedFile) => void): () => void;
}
