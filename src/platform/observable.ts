import { useSyncExternalStore } from 'react';

/** A minimal event emitter. */
export function createSignal<Message>() {
  const listeners = new Set<(message: Message) => void>();
  return {
    send(message: Message) {
      listeners.forEach((listener) => listener(message));
    },
    subscribe(listener: (message: Message) => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

export type Value<Content> = {
  get(): Content;
  set(content: Content): void;
  subscribe(listener: (content: Content) => void): () => void;
};

/** An observable value. */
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

export const useValue = <Content>(value: Value<Content>) => useSyncExternalStore(value.subscribe, value.get);
