/** Removes the value, or adds it and sorts the list. Values that the caller has no checkbox for stay. */
export const toggleSorted = (selection: string[], value: string) =>
  selection.includes(value)
    ? selection.filter((other) => other !== value)
    : [...selection, value].sort((one, other) => one.localeCompare(other));

/** The whole number at the start of the text, unless the pickers can't use it as a size. */
export function parseSize(text: string) {
  const size = Number.parseInt(text, 10);
  return Number.isSafeInteger(size) && size > 0 ? size : undefined;
}

export function withTokenPlaceholder(url: string) {
  if (url.includes('{token}')) return url;
  return `${url}${url.includes('?') ? '&' : '?'}token={token}`;
}
