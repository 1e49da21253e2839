/** Something that happens to the phone while the app runs. */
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
