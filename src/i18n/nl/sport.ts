export const sport = {};
