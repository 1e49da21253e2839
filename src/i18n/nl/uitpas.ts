export const uitpas = {};
