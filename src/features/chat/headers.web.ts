/** A browser refuses to set `Referer` or any header of a WebSocket, and its bundle must not hold the credential. */
export const chatHeaders = (): Record<string, string> => ({});
