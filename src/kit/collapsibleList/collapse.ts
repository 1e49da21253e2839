/**
 * What follows a list that scrolls with its header: the bar below the header stops at the top of the page, and the
 * title in the top bar shows while the header leaves. A header without height has left already.
 */
export function collapse(offset: number, headerHeight: number) {
  'worklet';
  const gone = headerHeight ? offset / headerHeight : 1;
  return {
    barTop: Math.max(0, headerHeight - offset),
    titleOpacity: Math.min(1, Math.max(0, gone)),
  };
}
