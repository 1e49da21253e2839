/** This app's listing in the app store. */
export type StoreVersion = { needsUpdate: boolean; url: string; latestVersion: string };

export interface AppStore {
  /** Rejects when the app store is unreachable or doesn't list the app. */
  lookUpStoreVersion(app: { bundleId: string; country: string }): Promise<StoreVersion>;
}
