/** Parses a URL; undefined when it is invalid. */
export function parseAddress(address: string) {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}
