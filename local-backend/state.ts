const resets: (() => void)[] = [];

/** Runs `reset` whenever the backend starts afresh. */
export const onReset = (reset: () => void) => void resets.push(reset);

/** Back to the default settings and the sample data, with nothing remembered. */
export const resetBackend = () => resets.forEach((reset) => reset());

/**
 * State that lasts until `resetBackend`. It is created on first use, so it can depend on the settings and the clock.
 * Change it in place: `bookings().push(booking)`.
 */
export function remembered<State extends object>(create: () => State) {
  let state: State | undefined;
  onReset(() => (state = undefined));
  return () => (state ??= create());
}
