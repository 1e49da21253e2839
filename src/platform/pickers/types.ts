export type PickedFile = { uri: string; name: string; size?: number; mimeType?: string };

export type PickedPicture = {
  uri: string;
  width: number;
  height: number;
  fileName?: string | null;
  fileSize?: number;
  mimeType?: string;
};

type PictureOptions = {
  /** From 0, the smallest file, to 1, the picture as it is. */
  quality?: number;
};

export interface Pickers {
  /** One file of the given media types, copied to where the app may read it; null when the citizen picks none. */
  pickFile(mediaTypes?: string[]): Promise<PickedFile | null>;
  /** Pictures from the phone's library, one unless `limit` says more; none when the citizen picks none. */
  pickPictures(options?: PictureOptions & { limit?: number }): Promise<PickedPicture[]>;
  /** A new picture, cut out in the proportions of `aspect`. The app must be allowed to use the camera. */
  takePicture(
    options?: PictureOptions & { aspect?: [width: number, height: number] },
  ): Promise<PickedPicture | null>;
}
