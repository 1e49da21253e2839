/*
 * Creates the one logger that the profile code shares.
 */
import { createLogger } from '@/platform/log';

export const ProfileLogger = createLogger('PROFILE');
