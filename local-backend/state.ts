const resets: (() => void)[] = [];

/** Registers a listener for `resetBackend`. */
export const onReset = (reset: () => void) => void resets.push(reset);

/** Restores the default settings and the sample data. */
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
