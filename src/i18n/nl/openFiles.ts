export const openFiles = {};
