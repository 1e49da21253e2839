/** The parts of an address; nothing for a text that isn't one. */
export function parseAddress(address: string) {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}
