/*
 * Draws a pair of scales standing on a closed book. `Balance` is painted before `Book`, yet it
 * starts with the dark top of the book, because the foot of the scales has to lie over that top
 * while the front of the book comes after both. The rounded parts come from two small helpers that
 * are placed by numbers, `Knob` and `Pan`.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from './Disc';

const dark = colorsRaw['ks-mine-shaft'];
const slate = colorsRaw['ks-bluey-gray'];
const grey = colorsRaw['ks-heather'];
const white = colorsRaw['ks-white'];

export const Justice = picture({ size: [90, 90] }, () => (
  <Disc center={[44.5, 45]} radius={44.5} radiusY={45} fill={white}>
    <Rect x={-1.78} y={49.201} width={94.34} height={46.8} fill={colorsRaw['ks-mischka']} />
    <Balance />
    <Book />
  </Disc>
));

/**
 * The beam is tilted, so the right side hangs higher: the cords end at y 39.6 on the left and 33.9
 * on the right, and the pans differ by the same 5.7. Pans are painted over the cord ends, so
 * moving a pan means moving its cords too.
 */
function Balance() {
  return (
    <>
      <Path d="M11 71L46 67.4L79.6 71.4L47 77Z" fill={dark} />
      <Path
        d="M21.7 16Q45 11 67.2 10.5V12.3Q56 14.6 46.3 17.6V49C46.3 50.4 49 51 49 53S46.9 55.6 46.9 57.4V60.766H42.71V57.4C42.71 55.6 40.9 55 40.9 53S43.6 50.4 43.6 49V17.8Q32 18 21.7 18.4Z"
        fill={slate}
      />
      <Path
        d="M13.3 39.6L21.8 18.6L31 39.6M58.4 33.9L66.7 12.9L76.1 33.9"
        stroke={colorsRaw['ks-athens-gray-blue']}
        strokeLinejoin="round"
      />
      <Knob cx={21.435} cy={16.872} rx={2.395} ry={2.422} />
      <Knob cx={66.338} cy={11.423} rx={2.395} ry={2.422} />
      <Knob cx={44.785} cy={14.753} rx={4.191} ry={5.146} />
      <Knob cx={44.785} cy={32.008} rx={4.191} ry={4.238} />
      <Pan x={12.893} y={39.253} />
      <Pan x={57.956} y={33.557} />
      <Ellipse cx={45.384} cy={66.517} rx={14.968} ry={6.054} fill={grey} />
      <Ellipse cx={45.384} cy={69.847} rx={19.758} ry={5.752} fill={slate} />
    </>
  );
}

/**
 * Drawn as a circle of radius 1 and scaled by `rx` and `ry`, so shade and highlight stretch along.
 * With `cx` 44.785 and `rx` 4.191 the highlight lands at x 44.785 - 0.36 * 4.191 = 43.28.
 */
function Knob({ cx, cy, rx, ry }: { cx: number; cy: number; rx: number; ry: number }) {
  return (
    <G transform={`translate(${cx} ${cy}) scale(${rx} ${ry})`}>
      <Circle r={1} fill={grey} />
      <Path d="M.77-.64A1 1 0 0 1-.64 .77A1.35 1.35 0 0 0 .77-.64Z" fill={dark} opacity={0.5} />
      <Circle cx={-0.36} cy={-0.42} r={0.2} fill={white} opacity={0.6} />
    </G>
  );
}

/**
 * `x` and `y` are the left end of the rim, not the centre; the rim is 18.56 wide. The stroke of
 * length 0.01 shows as a dot because of its round caps.
 */
function Pan({ x, y }: { x: number; y: number }) {
  return (
    <G transform={`translate(${x} ${y})`}>
      <Path d="M0 0H18.56C18.56 3.8 14.4 6.66 9.28 6.66S0 3.8 0 0Z" fill={grey} />
      <Path
        d="M.7 2.3C3 4.6 6 5.2 9.28 5.2S15.6 4.6 17.86 2.3C16.4 4.9 13 6.66 9.28 6.66S2.1 4.9 .7 2.3Z"
        fill={dark}
        opacity={0.5}
      />
      <Path d="M2.9 1.7H2.91M4.7 2.2Q6 2.7 7.6 2.8" stroke={white} strokeLinecap="round" opacity={0.5} />
    </G>
  );
}

/**
 * The page block starts at x 46, under the front cover, which reaches 48.2 and hides the joint.
 */
function Book() {
  return (
    <>
      <Path d="M47 76.3L79 71.4Q80 71.3 80 72.3V81Q80 82 79 82.2L47 89.4Z" fill={dark} />
      <Path d="M46 78.5L78.1 73.5V80.4L46 87.4Z" fill={white} />
      <Path
        d="M10.6 72Q10.6 70.8 11.8 71L47 76.3Q48.2 76.5 48.2 77.7V88.6Q48.2 89.9 47 89.6L11.8 82.8Q10.6 82.5 10.6 81.3Z"
        fill="#424953"
      />
      <Path d="M16.2 71.8L26 73.3V85.5L16.2 83.6ZM31.3 74.1L41.1 75.6V88.4L31.3 86.5Z" fill={dark} />
    </>
  );
}
