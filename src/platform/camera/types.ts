import type { ReactNode, Ref } from 'react';

/** `type` is the camera's name for the symbology, such as "qr" or "ean13". */
export type Scan = { type: string; data: string };

export type CameraHandle = {
  /** The path of a new JPEG in the cache; null when the simulated phone's prompt is cancelled. */
  takePhoto(): Promise<string | null>;
};

export type CameraProps = {
  /** Reports codes of these types, again and again for as long as one is in view. */
  scanner?: { types: string[]; onScan: (scan: Scan) => void };
  onError: (error: unknown) => void;
  ref?: Ref<CameraHandle>;
};

export interface Cameras {
  /** False on the iOS simulator. */
  hasCamera: boolean;
  /** The back camera, laid over its parent. It runs for as long as it is mounted, and needs the camera permission. */
  Camera(props: CameraProps): ReactNode;
}
