/** What the phone's app store says about this app. */
export type StoreVersion = { needsUpdate: boolean; url: string; latestVersion: string };

export interface AppStore {
  /** Fails when the store can't be reached or doesn't know the app. */
  lookUpStoreVersion(app: { bundleId: string; country: string }): Promise<StoreVersion>;
}
