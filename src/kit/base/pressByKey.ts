/** Phones handle keyboard presses natively. */
export const pressByKey = {};
