/** A route param that should be a text. A link can leave it empty, or repeat it, which makes it a list. */
export const textParam = (value: unknown) => (typeof value === 'string' && value ? value : undefined);
