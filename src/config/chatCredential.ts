/**
 * "user:password" in base 64, for the chat server. It is not in settings.ts because every bundle has that file:
 * import this one only from files that the browser build replaces.
 */
export const CHAT_7368_CREDENTIAL = process.env.EXPO_PUBLIC_CHAT_CREDENTIAL ?? '';
