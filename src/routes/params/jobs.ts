export type JobsRouteParams = {
  'job-vacancies-overview': undefined;
  'job-preferences': undefined;
};
