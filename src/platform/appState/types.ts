export type AppState = 'active' | 'background' | 'inactive';

/** Whether the citizen looks at the app. */
export interface AppStates {
  currentAppState(): AppState;
  subscribeToAppState(listener: (state: AppState) => void): () => void;
}
