import type { WalletRouteParams } from '@/routes/params/wallet';

import type { Samples } from './types.ts';

export const wallet: Samples<keyof WalletRouteParams> = {};
