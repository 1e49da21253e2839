/** The key of a title, for test ids: "Mijn keuze" gives "mijn-keuze". */
export const titleToKey = (title: string) => title.toLowerCase().replaceAll(' ', '-');

/** Removes the value from a selection, or adds it in alphabetical order. Objects need a `matcher` to compare them. */
export function toggleValue<Value>(
  value: Value,
  list: readonly Value[],
  matcher = (entry: Value) => entry === value,
): Value[] {
  return list.some(matcher) ? list.filter((entry) => !matcher(entry)) : [...list, value].sort();
}

/** Keeps the first item of each id, in order. Items without an id all stay. */
export function uniqueBy<Item>(items: Item[], idOf: (item: Item) => unknown) {
  const seen = new Set<unknown>();
  return items.filter((item) => {
    const id = idOf(item);
    return id === undefined || (!seen.has(id) && seen.add(id));
  });
}

export const uniqueById = <Item extends { id?: string | number }>(items: Item[]) =>
  uniqueBy(items, ({ id }) => id);
