/*
 * Draws a folded newspaper lying on a table. `Sheet` gives the paper its outline, shading and
 * folded edge in the slanted view, and `Page` then puts the print on top. The print is laid out
 * flat and slanted by a matrix, so text and columns can be edited with straight coordinates.
 */
import { G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { Clipped, picture } from '../picture';
import { Disc } from './Disc';

const slate = colorsRaw['ks-bluey-gray'];
const grey = colorsRaw['ks-heather'];
const lightest = colorsRaw['ks-athens-gray'];
const white = colorsRaw['ks-white'];

export const NewsLarge = picture({ name: 'news', size: [130, 130], viewBox: '0 0 130 130' }, () => (
  <Disc center={[65, 65]} radius={65} fill={lightest}>
    <Rect x={-15.6} y={71.934} width={152.533} height={71.933} fill={slate} />
    <Sheet />
    <Page />
  </Disc>
));

function Sheet() {
  // Starts at 41.167 21.667, the point where the matrix in `Page` puts its origin. Both must move
  // together to keep the print on the paper.
  const sheet = 'M41.167 21.667L115 54.6Q121.6 57.8 116.6 62.4L68 106.6Q61.6 112.3 54 109L-18.6 76.6V52.7Z';
  // Runs back through 54 109, 68 106.6 and 116.6 62.4 of the sheet, so it joins that edge without
  // a gap. It lies outside the sheet and is therefore left out of the clip.
  const fold =
    'M117.8 60.4C122.8 60.2 126 64.6 121.6 68.4L73.4 109.6C68 113.8 60 112.6 54 109C61.6 112.2 65.4 109 68 106.6L116.6 62.4Z';
  return (
    <>
      <Path d={sheet} fill={white} />
      <Clipped to={<Path d={sheet} />}>
        <Path d="M-19 68.4L48 98.2Q62 104.2 75 100.2L60 114L-19 80Z" fill={slate} opacity={0.2} />
        <Path d="M-19 73.4L51 104.8Q61.4 109.2 70.4 104.4L60 114L-19 80Z" fill={slate} opacity={0.6} />
      </Clipped>
      <Path d={fold} fill={lightest} />
      <Path d={fold} fill={slate} fillOpacity={0.5} />
      <Path d="M121 64.6L71 107.6" stroke={grey} strokeWidth={1.4} strokeLinecap="round" opacity={0.5} />
    </>
  );
}

/** Drawn flat, then laid on the table. */
function Page() {
  // The flat corner 90 74 of the picture box lands at about 57.8 92.5. The masthead stands on its
  // baseline, 19.6 down the page, and its clip trims stroke ends that stick out above or below the
  // letters.
  return (
    <G transform="matrix(0.9137 0.4064 -0.886 0.463 41.167 21.667)">
      <G transform="translate(32.9 19.6)">
        <Masthead />
      </G>
      <Path d="M31 25.5H89V27.3H31ZM34 32H51V43.3H34ZM51 47H90V74H51Z" fill={grey} />
      <G stroke={slate} strokeWidth={1.4} strokeLinecap="round">
        <Path d="M55 33H68M55 36.3H68M55 39.6H68M55 42.9H68" />
        <Path d="M73 33H86M73 36.3H86M73 39.6H86M73 42.9H86" />
        <Path d="M34.7 48H47M34.7 51.3H47M34.7 54.6H47M34.7 57.9H47" />
      </G>
    </G>
  );
}

/** The word NIEUWS. */
const Masthead = () => (
  <Clipped to={<Rect y={-11} width={56} height={11} />}>
    <Path
      d="M1.2 0V-11L7.8 0V-11M12 0V-11M16.2 0V-11M15-9.8H21.8M15-5.6H21M15-1.2H21.8M25-11V-4.4A3.2 3.2 0 0 0 31.4-4.4V-11M34-12L37.2 0L40.4-11L43.6 0L46.8-12M54-8.6C53-10.4 49.4-10.2 49.2-8C49-5.2 54.2-6 54-3C53.8-.6 49.8-.6 48.6-2.8"
      stroke={colorsRaw['ks-mine-shaft']}
      strokeWidth={2.4}
    />
  </Clipped>
);
