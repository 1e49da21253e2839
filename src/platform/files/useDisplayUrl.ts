import { toFileUrl } from './paths';

/** The URL under which an image view can load a file on the phone. Other URLs pass through. */
export const useDisplayUrl = (location?: string): string | undefined => location && toFileUrl(location);
