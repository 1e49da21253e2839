import { ensureCameraAccess } from '@/shared/ensureCameraAccess';

import { WalletLogger } from '../logger';

export const mayUseCamera = () =>
  ensureCameraAccess().catch((error: unknown) => {
    WalletLogger.error('Error openCamera: ', error);
    return false;
  });
