import { videoPlayers } from '@/config/settings';

function getYouTubeVideoID(link: string) {
  const id = /^.*(?:youtu.be\/|v\/|\/u\/\w\/|embed\/|watch\?)\??(?:v?=)?([^#&?]*)/.exec(link)?.[1];
  // The id becomes part of a path, so only its own alphabet is accepted.
  return id && /^[\w-]{11}$/.test(id) ? id : undefined;
}

const getVimeoId = (link: string) =>
  /\/\/(?:(?:player|www)\.)?vimeo\.com\/(?:video\/|embed\/|watch\?\S*v=|v\/)?(\d+)/.exec(link)?.[1];

/** The URL of an external service's player; undefined when the link has no valid id. */
export function playerUrl(source: 'youtube' | 'vimeo', link: string) {
  if (source === 'youtube') {
    const id = getYouTubeVideoID(link);
    return id && `${videoPlayers.youtube}/embed/${id}?playsinline=1`;
  }
  const id = getVimeoId(link);
  return id && `${videoPlayers.vimeo}/video/${id}`;
}
