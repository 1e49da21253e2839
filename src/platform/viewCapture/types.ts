import type { ViewInstance } from 'react-native';

import type { FileLocation } from '../files/types';

export interface ViewCapture {
  /** A temporary JPEG of the view, at full quality. On Android the view needs `collapsable={false}`. */
  captureView(view: ViewInstance): Promise<FileLocation>;
}
