/*
 * Draws a letterbox on a post in front of rolling hills and clouds, at two sizes. One shared group
 * holds the scene in units of 89 by 90, and the large picture scales it up inside a disc of its
 * own size. Neither disc has a fill, only a tint at half strength, so the page shows through the
 * sky. Layers go from far to near.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from './Disc';

const dark = colorsRaw['ks-mine-shaft'];
const slate = colorsRaw['ks-bluey-gray'];
const grey = colorsRaw['ks-heather'];
const light = colorsRaw['ks-mischka'];
const lightest = colorsRaw['ks-athens-gray'];
const white = colorsRaw['ks-white'];

/**
 * The clouds have a flat base at y 52, which the hills cover. The dark shape on the post is the
 * shadow of the box: it starts at y 55, but the box hides it down to 69.5.
 */
function LetterboxInTheHills() {
  return (
    <>
      <Path
        d="M-4 52V37A6.5 6.5 0 0 1 5 33A7 7 0 0 1 13.5 25.5A9.6 9.6 0 0 1 32 24A8 8 0 0 1 40 33V52ZM42 52V41A8 8 0 0 1 52 33A9 9 0 0 1 61.5 25A9.6 9.6 0 0 1 80 25.5A7 7 0 0 1 86 33.5A5 5 0 0 1 93 37V52Z"
        fill={white}
      />
      <Hills />
      <Rect x={39.556} y={22.003} width={9.394} height={78.5} fill={slate} />
      <Path d="M39.556 55H48.95V77L39.556 74.2Z" fill={dark} opacity={0.6} />
      <Letterbox />
    </>
  );
}

/**
 * Wide ellipses of which only the top arcs show. The winding white path begins at y 40.7, the
 * crest of the second hill (74.7 - 34), and has to be painted before the third, whose crest near y
 * 48 hides its foot.
 */
function Hills() {
  const far = { cx: 107, cy: 81.7, rx: 120, ry: 45.7 };
  const second = { cx: 24, cy: 74.7, rx: 120, ry: 34 };
  const third = { cx: 30, cy: 82.1, rx: 120, ry: 34 };
  // Painted in the same light colour as the hill behind it, then darkened more: grey at 0.5
  // instead of 0.3.
  const near = { cx: 0, cy: 94.7, rx: 120, ry: 36.5 };
  return (
    <>
      <Ellipse {...far} fill={light} />
      <Ellipse {...second} fill={lightest} />
      <Ellipse {...second} fill={colorsRaw['ks-link-water']} fillOpacity={0.1} />
      <Path d="M19.2 40.7H20.4C21.2 43.8 17.8 45.4 22 50.5H14.4C14.2 46 19.8 43.6 19.2 40.7Z" fill={white} />
      <Ellipse {...third} fill={light} />
      <Ellipse {...third} fill={grey} fillOpacity={0.3} />
      <Ellipse {...near} fill={light} />
      <Ellipse {...near} fill={grey} fillOpacity={0.5} />
    </>
  );
}

/**
 * Also part of the shadow in `Letterbox`, joined with `box`. Roof and box overlap, and as a single
 * path they darken that overlap only once.
 */
const roof =
  'M16.6 28.4V27.2Q16.6 25.9 17.8 25.5Q44.2 15.5 70.6 25.5Q71.8 25.9 71.8 27.2V28.4Q71.8 30.4 69.8 29.7Q44.2 20.6 18.6 29.7Q16.6 30.4 16.6 28.4Z';
const box = 'M21.3 27Q43.55 18 65.8 27L61 67.4Q60.7 69.5 58.6 69.5H28.4Q26.3 69.5 26 67.4Z';

/**
 * The roof goes last, to cover the top edge of the box and of the slanted shade below it.
 */
function Letterbox() {
  return (
    <>
      <G transform="translate(0.4 2.2)">
        <Path d={`${roof}${box}`} fill={slate} fillOpacity={0.3} />
      </G>
      <Path d={box} fill={light} />
      <Path
        d="M24.4 29Q43.55 21 62.7 29L58.5 65.2Q58.3 66.8 56.7 66.8H30.4Q28.8 66.8 28.6 65.2Z"
        fill={light}
        stroke={grey}
      />
      <Path d="M27 43.1Q43.5 53.2 60.1 43.1" stroke={slate} strokeOpacity={0.7} />
      <Path d="M27.1 44.1Q43.5 54.2 60 44.1" stroke={white} opacity={0.5} />
      <Ellipse cx={43.264} cy={49.753} rx={4.203} ry={4.25} fill={dark} />
      <Ellipse cx={43.264} cy={49.753} rx={3.214} ry={3.25} fill={light} />
      <Circle cx={43.264} cy={48.7} r={1.2} fill={dark} />
      <Path d="M42.8 49H43.73L44.3 52H42.2Z" fill={dark} />
      <Rect x={29.073} y={31.203} width={29.667} height={6} fill={light} />
      <Rect x={29.073} y={31.203} width={29.667} height={6} fill={slate} fillOpacity={0.5} />
      <Path d="M30.4 33.2H57.4L58.74 36.2H29.073Z" fill={lightest} />
      <Rect x={29.073} y={36.2} width={29.667} height={1} fill={white} />
      <Path d="M21.3 27Q43.55 18 65.8 27L65 33.8Q42 30 23.1 42Z" fill={slate} opacity={0.6} />
      <Path d={roof} fill={dark} />
    </>
  );
}

export const Living = picture(
  { name: 'living', size: [89, 91], viewBox: '0 0 89 91', callerSets: 'size' },
  () => (
    <Disc center={[44.5, 45.003]} radius={44.5} radiusY={45} tint={light}>
      <LetterboxInTheHills />
    </Disc>
  ),
);

/**
 * The shift of 0.5 centres the group on the disc: 44.5 * 150 / 89 + 0.5 = 75.5, and 45 * 150 / 90
 * = 75.
 */
export const LivingLarge = picture({ name: 'living-large', size: [151, 150], callerSets: 'nothing' }, () => (
  <Disc center={[75.5, 75]} radius={75} tint={light}>
    <G transform={`translate(0.5 0) scale(${150 / 89} ${150 / 90})`}>
      <LetterboxInTheHills />
    </G>
  </Disc>
));
