export type ThemesRouteParams = {
  'lumex-theme-overview': undefined;
  'lumex-theme-detail': { lumexCode: string };
};
