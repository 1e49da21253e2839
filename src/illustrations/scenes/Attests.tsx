/*
 * Draws a stamp with a tick on its block, in front of an ink pad, on a disc. The parts share one
 * set of coordinates and are painted from back to front: band, pad, block, handle.
 */
import { Path, Rect } from 'react-native-svg';

import { colors, colorsRaw } from '@/theme';

import { picture } from '../picture';
import { Disc } from './Disc';

const dark = colors['ks-info-text-color'];
const light = colors['ks-skeleton-bg-color'];
const lightest = colors['ks-info-color'];
const slate = colorsRaw['ks-bluey-gray'];
const grey = colorsRaw['ks-regent-gray'];
const white = colorsRaw['ks-white'];

/**
 * The 130 units of the viewBox are shown at 90, so a stroke of 2.4 comes out about 1.7 wide.
 */
export const Attests = picture({ name: 'attests', size: [90, 90], viewBox: '0 0 130 130' }, () => (
  <Disc center={[65, 65]} radius={65} fill={white} tint={lightest} outline={lightest}>
    <Rect x={-15.6} y={71.934} width={152.533} height={71.933} fill={light} />
    <InkPad />
    <Block />
    <Handle />
  </Disc>
));

/**
 * Begins at x -18, left of the picture, so that the pad seems to run on beyond the edge.
 */
function InkPad() {
  return (
    <>
      <Path d="M-18 104L130 95V104L-18 113.5Z" fill={dark} />
      <Path d="M-14 66.8L105 63Q107.6 63 109.2 65.4L130 95L-18 104Z" fill={lightest} />
      <Path d="M-8 69.2L103.4 65.6Q105 65.6 106 67L122 91.6L-10 99.6Z" fill={slate} />
      <Path d="M-8 70.2L103 66.7" stroke={grey} strokeWidth={2.4} />
    </>
  );
}

/**
 * The three faces meet at 32.469 78.977 and share their other corners in pairs, so a corner has to
 * move in each path that uses it.
 */
function Block() {
  return (
    <>
      <Path d="M29.357 71.684L32.469 78.977L29.357 93.563L26.6 86.5Z" fill={light} />
      <Path d="M81.53 68.559L29.357 71.684L32.469 78.977L87.756 76.893Z" fill={lightest} />
      <Path d="M87.756 76.893L32.469 78.977L29.357 93.563L90.573 90.437Z" fill={white} />
      <Path d="M29.357 93.563L90.573 90.437" stroke={dark} strokeWidth={2.4} />
      <Path d="M53.9 84.8L57.2 88L62 80.6" stroke={dark} strokeWidth={2.2} />
    </>
  );
}

/**
 * Painted after the block, because its foot reaches down to 76.2 and stands on the block's upper
 * face.
 */
function Handle() {
  // Filled first and stroked last, so that the shading between cannot cover the line. The shade on
  // the right repeats this outline's curves from 66 41.9 to 71.2 71.4 and has to follow them.
  const handle =
    'M57.9 16.5A14 14 0 0 1 66 41.9C63.5 44 63 48 63.4 53C64 61 68.2 65 71.2 71.4C71.5 74.8 65 76.2 57.9 76.2S44.3 74.8 44.6 71.4C47.6 65 51.8 61 52.4 53C52.8 48 52.3 44 49.8 41.9A14 14 0 0 1 57.9 16.5Z';
  return (
    <>
      <Path d={handle} fill={lightest} />
      <Path
        d="M66.9 19.8A14 14 0 0 1 66 41.9C63.5 44 63 48 63.4 53C64 61 68.2 65 71.2 71.4C71.5 74.2 67 75.8 61.6 76.1C63.6 70 59.4 62 59 53C58.8 49 59 46 59.6 44.4C66.6 39 70 29 66.9 19.8Z"
        fill={slate}
        fillOpacity={0.3}
      />
      <Path
        d="M49.8 41.9Q57.9 46.8 66 41.9Q63.9 43.7 63.5 46Q57.9 48.8 52.3 46Q51.9 43.7 49.8 41.9Z"
        fill={slate}
        opacity={0.45}
      />
      <Path d={handle} stroke={grey} strokeWidth={1.2} />
    </>
  );
}
