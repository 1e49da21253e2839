export type AppState = 'active' | 'background' | 'inactive';

/** Whether the app is in the foreground. */
export interface AppStates {
  currentAppState(): AppState;
  subscribeToAppState(listener: (state: AppState) => void): () => void;
}
