type AdmissionsOverviewParams = { lumexThemeCode?: string; lumexThemeName?: string };

type AttestsOverviewParams = AdmissionsOverviewParams & { productId?: string; requestId?: string };

export type CertificatesRouteParams = {
  'attest-overview': AttestsOverviewParams;
  'admissions-overview': AdmissionsOverviewParams;
};
