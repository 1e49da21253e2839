import type { FileLocation } from '../files/types';

export type PickedFile = { uri: string; name: string; size?: number; mimeType?: string };

/** A JPEG or PNG file in the cache, whose URL ends in `fileName`. Other formats are converted to JPEG. */
export type PickedPicture = {
  id: string;
  uri: string;
  width: number;
  height: number;
  fileName: string;
  fileSize: number;
  type: 'image/jpeg' | 'image/png';
};

export type PictureOptions = {
  /** JPEG quality from 0, the smallest file, to 1, the picture as it is. */
  quality?: number;
  /** In pixels. A larger picture is scaled down to fit. */
  maxWidth?: number;
  maxHeight?: number;
};

/** `aspectRatio` is width divided by height; the labels are those of the crop screen's buttons. */
export type Crop = { aspectRatio: number; cancelLabel: string; doneLabel: string };

export interface Pickers {
  /** One file of the given media types, copied to the cache; null when the citizen cancels. */
  pickFile(mediaTypes?: string[]): Promise<PickedFile | null>;
  /** Pictures from the photo library, at most `limit` (default 1); empty when the citizen cancels. */
  pickPictures(options?: PictureOptions & { limit?: number }): Promise<PickedPicture[]>;
  /** Prompts if the citizen hasn't decided yet. Screens use `ensureCameraAccess`, which also explains a refusal. */
  requestCameraPermission(): Promise<boolean>;
  /** A new picture; null when the citizen cancels the camera or the crop. Rejects without camera permission. */
  takePicture(options?: PictureOptions & { crop?: Crop }): Promise<PickedPicture | null>;
  /** Converts an image from `pickFile` (HEIC, WebP, GIF) to JPEG or PNG. Rejects when it is not an image. */
  importPicture(file: { uri: FileLocation; name?: string }, options?: PictureOptions): Promise<PickedPicture>;
}
