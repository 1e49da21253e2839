/*
 * Draws a parasol, a calendar and two strings of bunting above a pale ground, at two sizes. Both
 * pictures render the same group, which is laid out for 89 by 90 units; the large one stretches it
 * to fit. The disc stays outside that scaling and is given its real size, so its outline is not
 * stretched.
 */
import { Ellipse, G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Calendar } from './Calendar';
import { Disc } from './Disc';

const white = colorsRaw['ks-white'];
const lightest = colorsRaw['ks-white-lilac'];
const light = colorsRaw['ks-mischka'];
const grey = colorsRaw['ks-heather'];
const shadow = colorsRaw['ks-bluey-gray'];

/**
 * `Disc` lays the tint over the fill at half strength, so the background is a mix of the two.
 */
const disc = { fill: colorsRaw['ks-athens-gray'], tint: colorsRaw['ks-link-water'] };

/**
 * Transforms work from right to left: point 31.088 31.828 of `Calendar` is moved to the origin,
 * scaled, and put at 39.283 44.128. The shade painted over it starts at that same point, so move
 * them together.
 */
function ParasolCalendarAndBunting() {
  return (
    <>
      <Rect x={-2.373} y={54.837} width={94.34} height={46.8} fill={lightest} />
      <Bunting />
      <Path d="M18 59.156H45.5L58.74 74.756L45.5 90.356H18L4.747 74.756Z" fill={shadow} opacity={0.25} />
      <G transform="translate(39.283 44.128) scale(0.42468 0.42946) translate(-31.088 -31.828)">
        <Calendar />
      </G>
      <Path d="M39.28 44.13H57Q55 62 44 77.51H36.27Z" fill={shadow} opacity={0.3} />
      <Parasol />
    </>
  );
}

/**
 * Flags alternate between two colours along each string. The strings are stroked last, to run over
 * the tops of the flags.
 */
function Bunting() {
  return (
    <>
      <Path
        d="M41.6 20L48.2 20.3L44.6 28.6ZM57.9 19.4L64.7 17.8L62.3 27.1ZM74.7 14.1L81.7 10.6L80.2 20.6Z"
        fill={grey}
      />
      <Path
        d="M49.7 20.3L56.4 19.7L53.4 28.5ZM66.2 17.4L73.2 14.8L71.2 24.5ZM83.3 9.7L90.4 5.1L89.2 15.5Z"
        fill={lightest}
      />
      <Path d="M21.8 38.3L17.2 41.7L22 47.6ZM9.5 45.6L3.3 47.7L7.7 54.6Z" fill={grey} />
      <Path d="M16.2 42.4L10.8 45.1L15.3 51.5ZM1.9 48.1L-5.2 49.6L-.8 56.8Z" fill={light} />
      <Path d="M38.5 19.5Q64 24 92 4M31 26Q22 46-8 50" stroke={colorsRaw['ks-athens-gray']} />
    </>
  );
}

/**
 * The canopy is a white octagon with grey triangles from its hub to every other side. It is
 * painted after the pole, to hide the pole's top.
 */
function Parasol() {
  return (
    <>
      <Path d="M19.58 73.52V78A6.527 3.993 0 0 0 32.634 78V73.52Z" fill={grey} />
      <Ellipse cx={26.107} cy={73.52} rx={6.527} ry={3.993} fill={colorsRaw['ks-athens-gray']} />
      <Path d="M24.92 12.956H27.293V73.6A1.187 0.7 0 0 1 24.92 73.6Z" fill={grey} />
      <Path d="M13.28 5.756H38.34L56.07 16.04V30.57L38.34 40.856H13.28L-4.45 30.57V16.04Z" fill={white} />
      <Path
        d="M26.403 9.356L13.28 5.756H38.34ZM26.403 9.356L56.07 16.04V30.57ZM26.403 9.356L38.34 40.856H13.28ZM26.403 9.356L-4.45 30.57V16.04Z"
        fill={grey}
      />
    </>
  );
}

export const Events = picture({ name: 'events', size: [89, 90] }, () => (
  <Disc center={[44.5, 45]} radius={44.5} radiusY={45} {...disc}>
    <ParasolCalendarAndBunting />
  </Disc>
));

/**
 * The two factors differ because the group is not square: its centre 44.5 45 lands on 65 65.
 */
export const EventsLarge = picture({ name: 'events-large', size: [130, 130], testId: 'kept' }, () => (
  <Disc center={[65, 65]} radius={65} {...disc}>
    <G scale={[130 / 89, 130 / 90]}>
      <ParasolCalendarAndBunting />
    </G>
  </Disc>
));
