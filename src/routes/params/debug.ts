export type DebugRouteParams = {
  debug: undefined;
};
