type ThemeFilter = { lumexThemeCode?: string; lumexThemeName?: string };

export type CertificatesRouteParams = {
  'attest-overview': ThemeFilter & { productId?: string; requestId?: string };
  'admissions-overview': ThemeFilter;
};
