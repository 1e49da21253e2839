import type { ReactNode, Ref } from 'react';

/** `type` is the camera's name for the symbology, such as "qr" or "ean13". */
export type Scan = { type: string; data: string };

export type CameraHandle = {
  /** The path of a new JPEG in the cache; null when the simulated phone's prompt is cancelled. */
  takePhoto(): Promise<string | null>;
};

export type CameraProps = {
  /** Reports codes of these types, repeatedly while one is in view. */
  scanner?: { types: string[]; onScan: (scan: Scan) => void };
  onError: (error: unknown) => void;
  ref?: Ref<CameraHandle>;
};

export interface Cameras {
  /** False on the iOS simulator. */
  hasCamera: boolean;
  /** The back camera, covering its parent. It runs while mounted, and needs the camera permission. */
  Camera(props: CameraProps): ReactNode;
}
