/*
 * Draws a filing cabinet with an open drawer on a slightly oval disc. Cabinet and Drawer share the
 * coordinates of the viewBox, and the drawer is painted second because it hangs in front.
 */
import { Path } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from './Disc';

const dark = colorsRaw['ks-mine-shaft'];
const slate = colorsRaw['ks-bluey-gray'];
const light = colorsRaw['ks-mischka'];
const lightest = colorsRaw['ks-athens-gray'];
const white = colorsRaw['ks-white'];

/**
 * With `nothing`, a caller's size and other props have no effect, and its test id only goes before
 * the picture's own.
 */
export const Applications = picture(
  { name: 'applications', size: [89, 91], viewBox: '0 0 89 91', callerSets: 'nothing' },
  () => (
    <Disc center={[44.5, 45.003]} radius={44.5} radiusY={45} fill={light}>
      <Cabinet />
      <Drawer />
    </Disc>
  ),
);

/**
 * The three faces share corners, such as 69 22.3, which is in every path here; moving it in one
 * alone would open a gap.
 */
function Cabinet() {
  return (
    <>
      <Path d="M20 15L35-3L82 3L69 22.3Z" fill={lightest} />
      <Path d="M69 22.3L82 3L76 67L63.6 85Z" fill={slate} />
      <Path d="M20 15L69 22.3L63.6 85L24.4 78.6Z" fill={slate} fillOpacity={0.8} />
    </>
  );
}

/**
 * Goes from the inside to the side, the rims and the front, so that later strips cover the seams
 * between earlier faces.
 */
function Drawer() {
  return (
    <>
      <Path d="M22.5 21.7L66.5 28.2L54.5 51.1L6.5 44Z" fill={dark} />
      <Path d="M66.5 28.2L54.5 51.1L52.8 74L63.6 52Z" fill={light} />
      <Path d="M66.5 28.2L62.4 36L59.6 60.2L63.6 52Z" fill={dark} opacity={0.35} />
      <Path d="M22.5 21.7L6.5 44L8.9 44.3L23.8 21.9Z" fill={lightest} />
      <Path d="M7.9 42L55.6 49L54.5 51.1L6.5 44Z" fill={slate} />
      <Path d="M6.5 44L54.5 51.1L52.8 74L8.5 67.2Z" fill={lightest} />
      <Path d="M6.5 44L54.5 51.1V52L6.6 44.9Z" fill={white} />
      <Path d="M65.4 28L67.6 28.4L55.6 51.3L53.5 51Z" fill={white} />
      <Path d="M22.6 51.6L39.4 54.1L39 59.5L22.7 57.1Z" fill={white} />
      <Path d="M22.9 61.3L38.6 63.6" stroke={slate} strokeWidth={2.4} strokeLinecap="round" />
    </>
  );
}
