const places = new WeakMap<Element, number>();
const strays = new Set<Element>();
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Keyboards and screen readers follow the DOM order, in which a recycled row keeps its old position. This reorders the
 * rows when scrolling pauses, or when a row gets keyboard focus.
 */
export function putInOrder(row: Element, index: number) {
  places.set(row, index);
  strays.add(row);
  clearTimeout(timer);
  timer = setTimeout(settle, 100);
}

const place = (row: Element) => places.get(row) ?? Infinity;

export function settle() {
  const rows = [...strays].sort((a, b) => place(b) - place(a));
  for (const row of rows) {
    const others = [...(row.parentElement?.children ?? [])];
    const next = others.find((other) => !strays.has(other) && place(other) > place(row)) ?? null;
    if (next !== row.nextElementSibling) row.parentElement?.insertBefore(row, next);
    strays.delete(row);
  }
}
