/**
 * Derives two values from the scroll offset: the position of the sticky bar, which stops at the top, and the opacity of
 * the top bar title, which fades in as the header leaves. A header without height counts as scrolled away.
 */
export function collapse(offset: number, headerHeight: number) {
  'worklet';
  const gone = headerHeight ? offset / headerHeight : 1;
  return {
    barTop: Math.max(0, headerHeight - offset),
    titleOpacity: Math.min(1, Math.max(0, gone)),
  };
}
