import { failIfAsked } from '../simulated';
import type { ViewCapture } from './types';

export const captureView: ViewCapture['captureView'] = async (view) => {
  failIfAsked('capture', '');
  // Its browser renderer is large, so it gets a bundle of its own.
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'jpg', quality: 1, result: 'data-uri' });
};
