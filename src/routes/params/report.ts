import type { RdxQuestion, ReportCategory } from '@/shared/records/report';

export type ReportRouteParams = {
  'report-main-category': undefined;
  'report-sub-category': { category: ReportCategory; categoryLevel: 'sub' | 'subsub' };
  'report-detail': undefined;
  'report-personal-details': undefined;
  'report-overview': undefined;
  'rdx-location': undefined;
  'rdx-details': undefined;
  'rdx-personal-details': undefined;
  'rdx-overview': undefined;
  'rdx-faq-overview': undefined;
  'rdx-faq-theme-overview': { title: string; data: RdxQuestion[] };
  'rdx-faq-article': { data: RdxQuestion };
};
