/** A file that another app shared with this one. */
export type SharedFile = { url: string; fileName: string };

export interface IncomingShare {
  /** The shared file that launched the app. Only the first call returns it. */
  initialShare(): Promise<SharedFile | null>;
  subscribeToShares(listener: (file: SharedFile) => void): () => void;
}
