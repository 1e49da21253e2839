export const recycling = {};
