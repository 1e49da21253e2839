/*
 * Draws a badge hanging from a lanyard, with a long slanting shadow behind it. The two straps
 * mirror each other around x 44.5; one is painted before the clip and the other after it, so the
 * clip appears to sit between them. The silhouette comes last to keep the pale glare on the card
 * from tinting it.
 */
import { Ellipse, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from './Disc';

const grey = colorsRaw['ks-bluey-gray'];
const white = colorsRaw['ks-white'];
const pale = '#9CA4B0';

/**
 * The shadow is the same rectangle, moved 1.5 to the right and 2 down.
 */
const Card = () => (
  <>
    <Rect x={15.5} y={38} width={61} height={39} rx={3} fill={grey} opacity={0.5} />
    <Rect x={14} y={36} width={61} height={39} rx={3} fill={white} />
    <Rect x={19} y={46} width={20} height={24} rx={1.5} fill={colorsRaw['ks-mischka']} />
    <Path d="M45 51H69M45 58H69M45 65H60" stroke={pale} strokeWidth={3} strokeLinecap="round" />
  </>
);

/**
 * The two halves meet at x 44.5, and their different shades suggest a fold.
 */
const Clip = () => (
  <>
    <Path d="M39.7 30H51.3V41.5A2 2 0 0 1 49.3 43.5H41.7A2 2 0 0 1 39.7 41.5Z" fill={grey} opacity={0.5} />
    <Path d="M44.5 28H50.3V40A2 2 0 0 1 48.3 42H44.5Z" fill={white} />
    <Path d="M44.5 28H38.7V40A2 2 0 0 0 40.7 42H44.5Z" fill={colorsRaw['ks-athens-gray']} />
  </>
);

/**
 * Fits the card's photo area: it spans 20.5 to 37.5 within 19 to 39, and both end at y 70.
 */
const Silhouette = () => (
  <Path
    d="M29 49C32.2 49 34.4 51.3 34.4 54.6C34.4 57 33.4 59 31.8 60V62C35 62.8 37.5 64.6 37.5 70H20.5C20.5 64.6 23 62.8 26.2 62V60C24.6 59 23.6 57 23.6 54.6C23.6 51.3 25.8 49 29 49Z"
    fill={colorsRaw['ks-mine-shaft']}
  />
);

/** An identity badge on its lanyard. */
export const YourData = picture(
  { name: 'yourdata', size: [89, 91], viewBox: '0 0 89 91', testId: 'kept' },
  () => (
    <Disc center={[44.5, 45]} radius={44.5} radiusY={45} fill={colorsRaw['ks-mischka']}>
      <Path d="M75 36L97 14V60L40 117L-6 95L14 75Z" fill={grey} fillOpacity={0.3} />
      <Card />
      <Path d="M25.5 -4H33.5L46 28H39.5Z" fill={grey} />
      <Path
        d="M17 36H52L22 75H17A3 3 0 0 1 14 72V39A3 3 0 0 1 17 36Z"
        fill={colorsRaw['ks-athens-gray']}
        fillOpacity={0.4}
      />
      <Clip />
      <Path d="M63.5 -4H55.5L43 28H49.5Z" fill={pale} />
      <Path d="M55.5 -4L43 28" stroke={white} strokeWidth={0.8} />
      <Ellipse cx={44.5} cy={34.5} rx={2} ry={2.02} fill={colorsRaw['ks-mine-shaft']} />
      <Silhouette />
    </Disc>
  ),
);
