const resets: (() => void)[] = [];

/** Runs `reset` whenever the backend starts afresh. */
export const onFreshStart = (reset: () => void) => void resets.push(reset);

/** Back to the default settings and the sample data, with nothing remembered. */
export const startAfresh = () => resets.forEach((reset) => reset());

/**
 * State that lasts until `startAfresh`. It is created on first use, so it can depend on the settings and the clock.
 * Change it in place: `bookings().push(booking)`.
 */
export function remembered<State extends object>(create: () => State) {
  let state: State | undefined;
  onFreshStart(() => (state = undefined));
  return () => (state ??= create());
}
