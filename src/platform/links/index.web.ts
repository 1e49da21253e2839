import { add, links, opened, startedWith } from '../simulated';
import type { Links } from './types';

export const openWithSystem: Links['openWithSystem'] = async (url) => {
  add(opened, url);
  window.open(url);
};

export const initialLink: Links['initialLink'] = async () => startedWith('link') ?? null;
export const subscribeToLinks: Links['subscribeToLinks'] = links.subscribe;
