/** On a phone a press beside a field leaves the focus where it is. */
export const keepFocus = {};
