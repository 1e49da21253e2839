/*
 * Checks which links playerUrl turns into a player address and which ones give undefined.
 */
import { playerUrl } from './videoLinks';

const youtube = (id: string) => `https://www.youtube-nocookie.com/embed/${id}?playsinline=1`;

// The id abcDEF1234 has ten characters where eleven are required, and ../redirect has characters
// outside the id's alphabet. The id starting with v must keep that letter, which is dropped only
// before an equals sign.
test.each([
  ['youtube', 'https://www.youtube.com/watch?v=abcDEF123_-&t=4', youtube('abcDEF123_-')],
  ['youtube', 'https://www.youtube.com/embed/abcDEF123_-#t', youtube('abcDEF123_-')],
  ['youtube', 'https://youtu.be/vbcDEF123_-?si=x', youtube('vbcDEF123_-')],
  ['youtube', 'https://www.youtube.com/watch?v=abcDEF1234', undefined],
  ['youtube', 'https://youtu.be/../redirect', undefined],
  ['vimeo', 'https://vimeo.com/12345?share=copy', 'https://player.vimeo.com/video/12345'],
  ['vimeo', '//player.vimeo.com/video/12345', 'https://player.vimeo.com/video/12345'],
  ['vimeo', 'https://vimeo.com/channels/kestria', undefined],
] as const)('the %s link %s plays %s', (source, link, url) => {
  expect(playerUrl(source, link)).toBe(url);
});
