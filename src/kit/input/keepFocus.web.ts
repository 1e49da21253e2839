/** In a browser a press takes the focus from the field, unless it is told not to. */
export const keepFocus = { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() };
