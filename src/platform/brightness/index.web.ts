import { isFullBrightness } from '../simulated';
import type { Brightness } from './types';

export const setFullBrightness: Brightness['setFullBrightness'] = () => isFullBrightness.set(true);
export const restoreBrightness: Brightness['restoreBrightness'] = () => isFullBrightness.set(false);
