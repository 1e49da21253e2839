import { Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

const dark = colorsRaw['ks-mine-shaft'];
const light = colorsRaw['ks-white'];

/** A ballpoint pen of 89 units, lying from its end at the origin to its point at the right. */
export function Pen() {
  return (
    <>
      <Path d="M6-3.6H3Q0-3.6 0 0T3 3.6H6Z" fill={colorsRaw['ks-heather']} />
      <Path d="M5-4.8H42V4.8H5ZM43.5-4.8H66L71-4.2V4.2L66 4.8H43.5Z" fill={dark} />
      <Path d="M42-4.8H43.5V4.8H42ZM45.5-3H64A0.6 0.6 0 0 1 64-1.8H45.5A0.6 0.6 0 0 1 45.5-3Z" fill={light} />
      <Path d="M71-4.2L82-1.5V1.5L71 4.2Z" fill={colorsRaw['ks-heather']} />
      <Path d="M82-1.5L89 0L82 1.5Z" fill={dark} />
      <Rect x={3} y={-2} width={30} height={4} rx={2} fill={light} />
      <Rect x={8} y={-0.8} width={21} height={1.6} rx={0.8} fill={colorsRaw['ks-mischka']} />
    </>
  );
}
