/** Browsers ignore `snapToInterval`. */
export const snapStyles = {
  row: { scrollSnapType: 'x mandatory' },
  page: { scrollSnapAlign: 'center', scrollSnapStop: 'always' },
};
