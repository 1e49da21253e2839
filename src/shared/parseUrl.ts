/** Parses a URL; undefined when it is invalid. */
export function parseUrl(href: string) {
  try {
    return new URL(href);
  } catch {
    return undefined;
  }
}
