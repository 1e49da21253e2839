import { mediaTypeOf, withoutSeparators } from '../files/paths';
import type { PickedPicture, PictureOptions } from './types';

type Source = { name?: string | null; type?: string; width: number; height: number };

/** Decides the size, name and format in which a picked image is handed to the app. */
export function planPicture(source: Source, options: PictureOptions = {}) {
  const { quality = 1, maxWidth, maxHeight } = options;
  const scale = Math.min(1, (maxWidth || Infinity) / source.width, (maxHeight || Infinity) / source.height);
  const isUnchanged = scale === 1 && quality >= 1 && ['image/jpeg', 'image/png'].includes(source.type ?? '');
  const type: PickedPicture['type'] = isUnchanged && source.type === 'image/png' ? 'image/png' : 'image/jpeg';

  const name = withoutSeparators(source.name || 'foto');
  const extension = type === 'image/png' ? 'png' : 'jpg';
  return {
    isUnchanged,
    quality: Math.min(Math.max(quality, 0), 1),
    picture: {
      width: Math.max(1, Math.round(source.width * scale)),
      height: Math.max(1, Math.round(source.height * scale)),
      fileName: mediaTypeOf(name) === type ? name : `${name.replace(/\.[^.]*$/, '')}.${extension}`,
      type,
    },
  };
}
