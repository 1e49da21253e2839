/** On a phone the system presses for a keyboard. */
export const pressByKey = {};
