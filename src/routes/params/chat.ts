export type ChatRouteParams = {
  chat: undefined;
};
