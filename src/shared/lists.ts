/** The key of a title, for test ids: "Mijn keuze" gives "mijn-keuze". */
export const titleToKey = (title: string) => title.toLowerCase().replaceAll(' ', '-');

/**
 * A choice of several with the value taken out or, when it wasn't in, added in text order. Records need a
 * `matcher` that tells which entry is the value.
 */
export function toggleValue<Value>(
  value: Value,
  list: readonly Value[],
  matcher = (entry: Value) => entry === value,
): Value[] {
  return list.some(matcher) ? list.filter((entry) => !matcher(entry)) : [...list, value].sort();
}

/** Keeps the first item of each id, in order. Items without an id all stay. */
export function uniqueById<Item extends { id?: string | number }>(items: Item[]) {
  const seen = new Set<Item['id']>();
  return items.filter(({ id }) => id === undefined || (!seen.has(id) && seen.add(id)));
}
