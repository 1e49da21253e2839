import type { ReportRouteParams } from '@/routes/params/report';

import type { Samples } from './types.ts';

export const report: Samples<keyof ReportRouteParams> = {};
