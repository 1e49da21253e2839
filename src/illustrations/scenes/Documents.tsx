/*
 * Draws two stacked trays with a pen lying over them, on a disc split into a white wall and a
 * darker table. `Disc` clips the scene, so the table can simply run past its edge. Paint order
 * gives the depth: the lower tray comes first, the upper one covers its top, and the pen goes
 * last.
 */
import { G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from './Disc';
import { Pen } from './Pen';

const slate = colorsRaw['ks-blue-bayoux'];
const grey = colorsRaw['ks-regent-gray'];
const light = colorsRaw['ks-mischka'];
const lightest = colorsRaw['ks-athens-gray'];
const white = colorsRaw['ks-white'];

export const Documents = picture({ size: [89, 90], viewBox: '0 0 89 90' }, () => (
  <Disc center={[44.5, 45]} radius={44.5} radiusY={45} fill={white}>
    <Rect x={-1.78} y={44.4} width={94.34} height={46.8} fill={light} />
    <LowerTray />
    <UpperTray />
    <G transform="translate(68.7 63.6) rotate(148.8) scale(0.334 -0.36)">
      <Pen />
    </G>
  </Disc>
));

/**
 * Sits exactly 11 units below the upper tray: the front lip starts at y 58.5 here and at 47.5
 * there, with the same curve. Move both trays together or a gap opens between them.
 */
function LowerTray() {
  // Painted twice, grey and then half-strength `lightest`, to get a tone in between.
  const lip = 'M32 58.5C38 56.4 36.6 64.3 43 62.1L67 53.7C73.4 51.5 72 44.6 78 42.5L78 53.5L32 69.5Z';
  return (
    <>
      <Path d="M34.3 66.2L75.7 51.8L78 42.5L32 58.5Z" fill={colorsRaw['ks-mine-shaft']} />
      <Path d="M36.6 56.9L74.3 43.8L74.3 47.2L36.6 60.3Z" fill={slate} />
      <Path d="M32 69.5L7 50.5L7 39.5L32 58.5Z" fill={grey} />
      <Path d={lip} fill={grey} />
      <Path d={lip} fill={lightest} fillOpacity={0.5} />
      <Path d="M7 39.5L8 40.3V51.3L7 50.5Z" fill={slate} />
    </>
  );
}

function UpperTray() {
  // Both strings start with an absolute `M`, so `back + right` is one valid path.
  const back = 'M7 39.5L53 23.5L53 12.5L36.4 18.3L33.7 22.7L26.3 25.3L23.6 22.7L7 28.5Z';
  const right = 'M78 42.5L53 23.5L53 12.5L78 31.5Z';
  return (
    <>
      <Path d="M32 58.5L78 42.5L53 23.5L7 39.5Z" fill={grey} />
      <Path d={back} fill={light} />
      <Path d={right} fill={light} />
      <Path d={back + right} fill={lightest} fillOpacity={0.5} />
      <Path d="M32 58.5L7 39.5L7 28.5L32 47.5Z" fill={light} />
      <Path
        d="M32 47.5C38 45.4 36.6 53.3 43 51.1L67 42.7C73.4 40.5 72 33.6 78 31.5L78 42.5L32 58.5Z"
        fill={light}
      />
      <Path
        d="M32 47.5C38 45.4 36.6 53.3 43 51.1L67 42.7C73.4 40.5 72 33.6 78 31.5L53 12.5L36.4 18.3L33.7 22.7L26.3 25.3L23.6 22.7L7 28.5L32 47.5Z"
        stroke={lightest}
        strokeLinejoin="round"
      />
      <Path d="M44 52.6L66 45" stroke={white} strokeLinecap="round" />
    </>
  );
}
