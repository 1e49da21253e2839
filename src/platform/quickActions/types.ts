/** An entry in the menu that opens on a long press of the app's icon. */
export type QuickAction = {
  id: string;
  title: string;
  /** The name of an Android resource or an iOS image asset: see `app.config.ts`. */
  icon: string;
  params: Record<string, string | number>;
};

/** The system may return an action that an earlier version of the app has set. */
export type ChosenQuickAction = { id: string; params?: Record<string, unknown> | null };

export interface QuickActions {
  /** Replaces the whole menu. */
  setQuickActions(actions: QuickAction[]): Promise<void>;
  /** The action that launched the app. Only the first call returns it. */
  initialQuickAction(): Promise<ChosenQuickAction | null>;
  /** An action chosen while the app runs. */
  subscribeToQuickActions(listener: (action: ChosenQuickAction) => void): () => void;
}
