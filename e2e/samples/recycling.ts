import type { RecyclingRouteParams } from '@/routes/params/recycling';

import { fractions } from '../../local-backend/world/collections.ts';
import type { Samples } from './types.ts';

export const recycling: Samples<keyof RecyclingRouteParams> = {
  'recycling-detail': {
    params: {
      item: {
        ...fractions.bulk,
        date: 'woensdag 4 maart',
        exceptional: true,
        remark: 'Door wegenwerken komt de ophaalwagen een dag later.',
      },
    },
  },
};
