/*
 * Draws a pencil lying on a table with a curl of shaving behind it. The table and the pencil run
 * far beyond the 89 units of width and rely on `Disc` to cut them off. The shaving is painted
 * first, so that the pencil covers its lower edge where the two meet.
 */
import { Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { Clipped, picture } from '../picture';
import { Disc } from './Disc';

const dark = colorsRaw['ks-mine-shaft'];
const slate = colorsRaw['ks-bluey-gray'];
const light = colorsRaw['ks-mischka'];
const white = colorsRaw['ks-white'];

export const Education = picture(
  { name: 'education', size: [89, 90], viewBox: '0 0 89 90', callerSets: 'nothing' },
  () => (
    <Disc center={[44.5, 45.003]} radius={44.5} radiusY={45} fill={white}>
      <Rect x={-1.78} y={47.403} width={94.34} height={46.8} fill={light} />
      <Shaving />
      <Pencil />
    </Disc>
  ),
);

/**
 * The slate outline shows as a rim around the slightly smaller light one. Both end in a nearly
 * closed arc of radii 2.9 and 2.6, which runs against the outer edge and so leaves the hole in the
 * middle open.
 */
function Shaving() {
  // These wedges reuse points of the light outline, such as 23.2 44.3 and 22.9 33.9, and shade
  // alternate scallops. Change the outline and these have to follow.
  const pleats =
    'M39.3 38.5L23.2 44.3A6.9 6.9 0 0 1 22.9 33.9L39.2 37ZM40 35.6L28.9 25.4A7 7 0 0 1 38.9 21.6L41.5 34.9ZM43.2 35.1L49.1 23.3A6.2 6.2 0 0 1 56.1 29.6L44.5 36.1ZM44.9 37.6L57.9 38A5.5 5.5 0 0 1 54.3 45.5L44.4 39Z';
  return (
    <>
      <Path
        d="M39.3 38.5L20.7 45.2A7.8 7.8 0 0 1 20.3 33.4A7.8 7.8 0 0 1 27.1 23.7A8 8 0 0 1 38.4 19.2A7.9 7.9 0 0 1 50.2 21.1A7.2 7.2 0 0 1 58.4 28.4A6.6 6.6 0 0 1 60.6 38.1A6.4 6.4 0 0 1 56.5 46.9A6.6 6.6 0 0 1 47.9 51.9A6.5 6.5 0 0 1 38 51.7A6 6 0 0 1 30.3 46.9L39.8 39.2A2.9 2.6 0 1 0 39.3 38.5Z"
        fill={slate}
      />
      <Path
        d="M39.3 38.5L23.2 44.3A6.9 6.9 0 0 1 22.9 33.9A6.9 6.9 0 0 1 28.9 25.4A7 7 0 0 1 38.9 21.6A6.8 6.8 0 0 1 49.1 23.3A6.2 6.2 0 0 1 56.1 29.6A5.6 5.6 0 0 1 57.9 38A5.5 5.5 0 0 1 54.3 45.5A5.6 5.6 0 0 1 46.9 49.6A5.5 5.5 0 0 1 38.7 49.4A5 5 0 0 1 32.3 45.3L39.8 39.2A2.9 2.6 0 1 0 39.3 38.5Z"
        fill={light}
      />
      <Path d={pleats} fill={slate} fillOpacity={0.5} />
      <Path d="M43 39.9L46.9 49.6A5.5 5.5 0 0 1 38.7 49.4L41.3 40Z" fill={colorsRaw['ks-athens-gray']} />
    </>
  );
}

/**
 * The cone runs on to x 52, under the body, whose wavy edge reaches no further right than 51, so
 * no gap shows between them.
 */
function Pencil() {
  // The clip for the colour bands. Its corners at y 57 and 70.203 are where the bands meet, so
  // each band ends in its own curve.
  const body = 'M152 51.603H51Q47.6 54.3 50.4 57Q45.8 63.603 50.4 70.203Q47.6 72.9 51 75.603H152Z';
  return (
    <>
      <Path d="M152 54.003H48.06L12.777 66.003L48.06 78.003H152Z" fill={slate} fillOpacity={0.3} />
      <Path d="M52 51.603H48.653L11.759 63.603L48.653 75.603H52Z" fill={light} />
      <Path d="M52 51.603H48.653L11.759 63.603H52Z" fill={white} />
      <Clipped to={<Path d={body} />}>
        <Rect x={43} y={51} width={109} height={25} fill={slate} />
        <Rect x={43.907} y={70.203} width={61.707} height={6} fill={dark} />
        <Rect x={46.28} y={51.003} width={61.707} height={6} fill={light} />
        <Rect x={46.28} y={51.003} width={61.707} height={6} fill={slate} fillOpacity={0.5} />
      </Clipped>
      <Path d="M11.759 63.603L27 58.65Q24.6 63.603 27 68.56Z" fill={dark} />
    </>
  );
}
