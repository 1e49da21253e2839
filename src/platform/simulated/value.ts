import { useSyncExternalStore } from 'react';

import { createSignal } from './signal';

export type Value<Content> = {
  get(): Content;
  set(content: Content): void;
  subscribe(listener: (content: Content) => void): () => void;
};

export function createValue<Content>(content: Content): Value<Content> {
  const changes = createSignal<Content>();
  return {
    get: () => content,
    set(next) {
      content = next;
      changes.send(next);
    },
    subscribe: changes.subscribe,
  };
}

/** A value that outlives a page load, but not the browser tab. */
export function remember<Content>(name: string, initial: Content): Value<Content> {
  const key = `phone.${name}`;
  const stored = sessionStorage.getItem(key);
  const value = createValue<Content>(stored === null ? initial : JSON.parse(stored));
  value.subscribe((content) => {
    try {
      sessionStorage.setItem(key, JSON.stringify(content));
    } catch {
      // The tab's storage is full: the value lives until the next page load.
    }
  });
  return value;
}

export const useValue = <Content>(value: Value<Content>) => useSyncExternalStore(value.subscribe, value.get);
