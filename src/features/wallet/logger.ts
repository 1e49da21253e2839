import { createLogger } from '@/platform/log';

export const WalletLogger = createLogger('WALLET');
