/** A route param as a string. A link can leave it empty, or repeat it, which makes it an array. */
export const textParam = (value: unknown) => (typeof value === 'string' && value ? value : undefined);
