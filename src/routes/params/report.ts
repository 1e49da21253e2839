export type ReportRouteParams = {
  'report-main-category': undefined;
  'report-sub-category': undefined;
  'report-detail': undefined;
  'report-personal-details': undefined;
  'report-overview': undefined;
  'rdx-location': undefined;
  'rdx-details': undefined;
  'rdx-personal-details': undefined;
  'rdx-overview': undefined;
  'rdx-faq-overview': undefined;
  'rdx-faq-theme-overview': undefined;
  'rdx-faq-article': undefined;
};
