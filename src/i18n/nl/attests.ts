export const attests = {};
