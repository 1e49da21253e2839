/** Links that leave the app and links that reach it. */
export interface Links {
  /** Hands the address to the system unchecked: everybody but `openOutside` calls that instead. */
  openWithSystem(url: string): Promise<void>;
  initialLink(): Promise<string | null>;
  subscribeToLinks(listener: (url: string) => void): () => void;
}
