import { createValue, type Value } from '../observable';

/** An observable value that is kept in `sessionStorage`. */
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
