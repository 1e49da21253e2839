export type HomeRouteParams = {
  'main-overview': undefined;
  'slim-map': undefined;
};
