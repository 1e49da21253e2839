export type AppointmentsRouteParams = {
  'step-one': undefined;
  'step-two': undefined;
  'step-three': undefined;
  'step-four': undefined;
  'step-five': undefined;
  'step-six': undefined;
};
