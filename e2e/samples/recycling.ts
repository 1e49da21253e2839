import type { RecyclingRouteParams } from '@/routes/params/recycling';

import type { Samples } from './types.ts';

export const recycling: Samples<keyof RecyclingRouteParams> = {};
