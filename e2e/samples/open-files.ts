import type { OpenFilesRouteParams } from '@/routes/params/open-files';

import type { Samples } from './types.ts';

export const openFiles: Samples<keyof OpenFilesRouteParams> = {
  'new-request-detail': { params: { productId: 'P1001', nisCode: '49001' } },
};
