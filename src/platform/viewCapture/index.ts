import { captureRef } from 'react-native-view-shot';

import type { ViewCapture } from './types';

export const captureView: ViewCapture['captureView'] = (view) =>
  captureRef(view, { format: 'jpg', quality: 1, result: 'tmpfile' });
