/*
 * Draws a ticket and a shield with a star on a disc whose lower right part has another colour.
 * Card and Shield take no props and count in the units of the viewBox, so they line up without
 * being moved. Shield comes second because it covers part of the card.
 */
import { Ellipse, G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { Clipped, picture } from '../picture';
import { Disc } from './Disc';

const dark = colorsRaw['ks-mine-shaft'];
const grey = colorsRaw['ks-heather'];
const lightest = colorsRaw['ks-athens-gray'];
const white = colorsRaw['ks-white'];

/**
 * Both ends of the diagonal lie 65 from the centre, so the arc between them follows the disc's
 * edge.
 */
export const Admissions = picture({ name: 'admissions', size: [130, 130], viewBox: '0 0 130 130' }, () => (
  <Disc center={[65, 65]} radius={65} fill={white}>
    <Path
      d="M20.165 112.062L112.062 20.165A65 65 0 0 1 20.165 112.062Z"
      fill={colorsRaw['ks-blue-bayoux']}
      stroke={lightest}
    />
    <Card />
    <Shield />
  </Disc>
));

/**
 * The letters come after the translucent sheen, which would otherwise tint them, while the grey
 * bars lie beneath it.
 */
function Card() {
  // The arcs bend inwards and take a notch of radius 3.214 out of each corner. The outline serves
  // as clip and as line: of the stroke of 8, half falls outside and is cut off, which leaves a
  // border of 4 within the ticket.
  const ticket =
    'M21.414 35.534H111.186A3.214 3.214 0 0 0 114.4 38.748V92.986A3.214 3.214 0 0 0 111.186 96.2H21.414A3.214 3.214 0 0 0 18.2 92.986V38.748A3.214 3.214 0 0 0 21.414 35.534Z';
  return (
    <>
      <Rect x={13.867} y={31.2} width={104} height={69.333} rx={4} fill={colorsRaw['ks-mischka']} />
      <Clipped to={<Path d={ticket} />}>
        <Path d={ticket} stroke={grey} strokeWidth={8} />
      </Clipped>
      <Rect x={83.2} y={45.067} width={19.933} height={4.333} rx={2.167} fill={grey} />
      <Rect x={29.467} y={65} width={73.667} height={4.333} rx={2.167} fill={grey} />
      <Rect x={29.467} y={72.8} width={73.667} height={4.333} rx={2.167} fill={grey} />
      <Rect x={29.467} y={80.6} width={73.667} height={5.2} rx={2.6} fill={grey} />
      <Path
        d="M13.867 72.86V35.2A4 4 0 0 1 17.867 31.2H113.867A4 4 0 0 1 117.867 35.2V40.98C82 42 44 50 13.867 72.86Z"
        fill={lightest}
        fillOpacity={0.4}
      />
      <G stroke={colorsRaw['ks-black']} strokeWidth={2.2}>
        <Path d="M30.6 55.8V46.2H34.4A3 3 0 0 1 34.4 52.2H30.6" />
        <Path d="M40.9 55.8V46.2H44.7A3 3 0 0 1 44.7 52.2H40.9" />
        <Ellipse cx={54.8} cy={50.45} rx={3.9} ry={4.25} />
      </G>
      <Path d="M43.2 52L46.5 55.8H49.3L45.8 51.4Z" fill={colorsRaw['ks-black']} />
    </>
  );
}

function Shield() {
  // Drawn twice, first moved by 1.16 both ways as a shadow and then in white. The dark top part
  // repeats its upper corners in a path of its own, so a change to those corners has to be made in
  // both.
  const shield =
    'M72.333 73.667H102.263A3 3 0 0 1 105.263 76.667V105.77L89.3 118.4Q87.298 119.9 85.3 118.4L69.333 105.77V76.667A3 3 0 0 1 72.333 73.667Z';
  return (
    <>
      <G transform="translate(1.16 1.16)">
        <Path d={shield} fill={dark} opacity={0.3} />
      </G>
      <Path d={shield} fill={white} />
      <Path
        d="M69.333 84.098V76.667A3 3 0 0 1 72.333 73.667H102.263A3 3 0 0 1 105.263 76.667V84.098Z"
        fill={dark}
      />
      <Path
        d="M87.3 87.19L89.95 94.32L97.54 94.63L91.58 99.51L93.63 107.67L87.3 102.98L80.97 107.67L83.02 99.51L77.06 94.63L84.65 94.32Z"
        fill={dark}
      />
    </>
  );
}
