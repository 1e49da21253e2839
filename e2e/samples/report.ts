import type { ReportRouteParams } from '@/routes/params/report';

import { reportCategories, roadThemes } from '../../local-backend/world/reports.ts';
import type { Samples } from './types.ts';

const theme = roadThemes[0]!;

export const report: Samples<keyof ReportRouteParams> = {
  'report-sub-category': { params: { category: reportCategories[0]!, categoryLevel: 'sub' } },
  'rdx-faq-theme-overview': { params: { title: theme.title, data: theme.questions } },
  'rdx-faq-article': { params: { data: theme.questions[0]! } },
};
