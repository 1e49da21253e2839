import { captureRef } from 'react-native-view-shot';

import { failIfAsked } from '../simulated';
import type { ViewCapture } from './types';

export const captureView: ViewCapture['captureView'] = async (view) => {
  failIfAsked('capture', '');
  return captureRef(view, { format: 'jpg', quality: 1, result: 'data-uri' });
};
