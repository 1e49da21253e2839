/*
 * Draws a wheeled bin with a full bag in front of it, on a tinted disc with a table-like ground.
 * The order of painting does the layering: wheels, then the bin over their inner ends, then the
 * bag over the bin. Ground and bag continue below the disc and are cut off by its clip.
 */
import { G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from './Disc';

const dark = colorsRaw['ks-mine-shaft'];
const slate = colorsRaw['ks-blue-bayoux'];
const grey = colorsRaw['ks-heather'];
const light = colorsRaw['ks-mischka'];
const white = colorsRaw['ks-white'];

/**
 * The second wheel is the first one mirrored around x 75.3, since x becomes 150.6 - x: the tyre's
 * outer edge at 42.57 lands on 108.03.
 */
export const Garbage = picture({ size: [131, 130], viewBox: '0 0 130 130' }, () => (
  <Disc center={[65.5, 65]} radius={65} fill={white} tint={colorsRaw['ks-athens-gray']}>
    <Rect x={-2.1} y={71.067} width={137.8} height={67.6} fill={light} />
    <Wheel />
    <G transform="translate(150.6 0) scale(-1 1)">
      <Wheel />
    </G>
    <Bin />
    <Bag />
  </Disc>
));

/**
 * The axle stub reaches x 50.83, just inside the body of the bin, which hides its end.
 */
function Wheel() {
  return (
    <>
      <Rect x={47.218} y={100.443} width={3.612} height={6.042} fill={dark} />
      <Rect x={42.57} y={101.436} width={3.251} height={4.056} rx={1} fill={dark} />
      <Rect x={43.859} y={96.64} width={4.964} height={13.647} rx={2} fill={slate} />
    </>
  );
}

/**
 * The lid's bottom edge is the top of the body: 20.283 + 9.15 = 29.433. The dark strip along the
 * left and top of the front panel makes it look sunken. The sign on it is one arrow drawn three
 * times, 120 degrees apart around 75.03 60.4.
 */
function Bin() {
  return (
    <>
      <Path
        d="M43.192 29.433H107.097L99.9 104.7Q99.4 109.255 94.9 109.255H55.4Q50.9 109.255 50.4 104.7Z"
        fill={grey}
      />
      <Path
        d="M47 29.433H103.3L96.4 102.5Q96 106 92.5 106H57.8Q54.3 106 53.9 102.5Z"
        fill={light}
        opacity={0.5}
      />
      <Rect x={40.992} y={20.283} width={68.123} height={9.15} rx={2} fill={light} />
      <Path d="M52 29.433H60V32H52ZM71 29.433H79V32H71ZM90 29.433H98V32H90Z" fill={light} opacity={0.4} />
      <Path
        d="M61.007 42.15H89.149Q91.149 42.15 91.149 44.15V107.357H59.007V44.15Q59.007 42.15 61.007 42.15Z"
        fill={grey}
      />
      <Path
        d="M59.007 107.357V44.15Q59.007 42.15 61.007 42.15H89.149Q91.149 42.15 91.149 44.15H61.2V107.357Z"
        fill={dark}
        opacity={0.2}
      />
      <G transform="translate(75.03 60.4)">
        {[0, 120, 240].map((turn) => (
          <G key={turn} transform={`rotate(${turn})`}>
            <Path d="M-2.42-5.12L-1.13-7.35Q0-9.3 1.13-7.35L3.06-4" stroke={white} strokeWidth={2.9} />
            <Path d="M.21-2.73L5.58-5.83L4.83-.93Z" fill={white} />
          </G>
        ))}
      </G>
    </>
  );
}

/**
 * The outline narrows to a neck between y 62.5 and 65.5, where `Bag` draws the tie, and runs down
 * to y 134, past the disc.
 */
const bag =
  'M33.6 62.5C31 60 27.5 57.5 26.8 53.6C30 54.8 31.4 52.2 33.4 51.4C35 53.2 36.6 53 38.4 50.6C40.2 53.4 43 53 46.6 52.2C45.6 56.8 42.4 60 39.8 62.5L40 65.5C46 70 55.5 73 60.4 83C66 95 67.5 116 62 134H12C5.5 118 5 99 11.6 85.4C16.6 75 28 71 33.4 65.5Z';
/**
 * Separate closed slivers in one path: folds in the body of the bag, and two above the tie.
 */
const creases =
  'M34.6 67C31 74 21 78.5 17 92C23 82.5 32 78 36 67ZM37 67.2C38.4 78 36.4 91 29 102C38.8 92.5 41.4 79 38.4 67.2ZM39.6 67C44 74.5 52.6 80 55.6 94C54.6 82 48 74.5 41 66.6ZM17 108C22 115.5 31 119 41 117.6C31 122 20.5 118 17 108ZM60 101C58.6 111 53 119 44.6 123.6C54.4 121 60.8 112 60 101ZM32.4 55C33.4 58 34.6 60.4 35.6 62L36.6 62.2C36 59 34.6 56.6 32.4 55ZM41.8 55.6C40.8 58.4 39.2 60.4 38 62.2L39 62.1C40.8 60.4 41.8 58.4 41.8 55.6Z';

function Bag() {
  return (
    <>
      <Path d={bag} fill={dark} />
      <Path d={bag} fill={slate} fillOpacity={0.5} />
      <Path
        d="M32.6 62.2Q36.7 63.6 40.8 62.2A1.7 1.7 0 0 1 40.8 65.6Q36.7 67 32.6 65.6A1.7 1.7 0 0 1 32.6 62.2Z"
        fill={slate}
      />
      <Path d={creases} fill={slate} />
    </>
  );
}
