import { answers } from '../simulated';
import type { AppStore } from './types';

export type { StoreVersion } from './types';

export const lookUpStoreVersion: AppStore['lookUpStoreVersion'] = async () => {
  if (!answers.storeVersion) throw new Error('The app store is unreachable');
  return answers.storeVersion;
};
