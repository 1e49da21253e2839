export const jobVacancies = {};
