/*
 * Draws the chair in layers over a floor, within an ellipse that fills the 89 by 90 box. The bar
 * between the armrests is painted before the backrest, which hides its middle and leaves only the
 * two ends in view. The base follows the seat, so that its column overlaps the shell underneath.
 */
import { Circle, Ellipse, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from './Disc';

const grey = colorsRaw['ks-mischka'];
const dark = colorsRaw['ks-mine-shaft'];
const support = colorsRaw['ks-bluey-gray'];

/** The chair's upholstery is one grey in several tints. */
const Cloth = ({ d, tint, strength = 0.5 }: { d: string; tint: string; strength?: number }) => (
  <>
    <Path d={d} fill={grey} />
    <Path d={d} fill={tint} fillOpacity={strength} />
  </>
);

/**
 * Both cloth shapes share their upper edge, but the second stops at y 54 and the first at 57.4.
 * The strip in between remains visible as the cushion's darker front.
 */
const Seat = () => (
  <>
    <Path d="M24 52.5H65C65 58 62.5 60.8 57 60.8H32C26.5 60.8 24 58 24 52.5Z" fill={support} />
    <Cloth
      d="M28.5 47.5H60.5C63.5 47.5 65.6 49.6 66 52.6C66.2 55.6 64 57.4 61 57.4H28C25 57.4 22.8 55.6 23 52.6C23.4 49.6 25.5 47.5 28.5 47.5Z"
      tint={colorsRaw['ks-heather']}
    />
    <Cloth
      d="M28.5 47.5H60.5C63.5 47.5 65.6 49.6 66 52.6C66 53.6 64 54 61 54H28C25 54 23 53.6 23 52.6C23.4 49.6 25.5 47.5 28.5 47.5Z"
      tint={colorsRaw['ks-athens-gray']}
    />
  </>
);

/**
 * Centres of the wheels, used for the legs as well. The x values serve as keys and must stay
 * distinct.
 */
const castors = [
  [24, 79],
  [65, 79],
  [36.5, 81.5],
  [52.5, 81.5],
] as const;

/**
 * All legs are drawn before any wheel, so that the wheels cover their ends. A leg stops 1 unit
 * above its wheel's centre, well within the radius of 2.5: the one for [24, 79] ends at y 78.
 */
const Base = () => (
  <>
    <Ellipse cx={44.5} cy={81.5} rx={22.5} ry={3} fill={support} />
    <Path d="M46 62.5L57.5 64.5" stroke={support} strokeWidth={2} strokeLinecap="round" />
    <Path d="M42.2 60H46.8V72H42.2Z" fill={dark} />
    {castors.map(([x, y]) => (
      <Path key={x} d={`M44.5 71L${x} ${y - 1}`} stroke={dark} strokeWidth={2.8} strokeLinecap="round" />
    ))}
    {castors.map(([x, y]) => (
      <Circle key={x} cx={x} cy={y} r={2.5} fill={dark} />
    ))}
  </>
);

/**
 * The second shape retraces the right side of the first and adds a curved inner edge, so a change
 * to that side has to be made in both.
 */
const Backrest = () => (
  <>
    <Cloth
      d="M33.5 10H55.5C60 10 62 12.6 62 17L60.5 38C60 42 58 43.6 54.5 43.6H34.5C31 43.6 29 42 28.5 38L27 17C27 12.6 29 10 33.5 10Z"
      tint={colorsRaw['ks-heather']}
      strength={0.2}
    />
    <Cloth
      d="M55.5 10C60 10 62 12.6 62 17L60.5 38C60 42 58 43.6 54.5 43.6H47C54 34 56.5 22 55.5 10Z"
      tint={colorsRaw['ks-athens-gray']}
    />
  </>
);

/**
 * Left and right mirror each other around x 44.5: 18.5 matches 70.5. The pads come last and cover
 * the tops of the supports.
 */
const Armrests = () => (
  <>
    <Path
      d="M18.5 36V55.4A4 4 0 0 0 22.5 59.4H32M70.5 36V55.4A4 4 0 0 1 66.5 59.4H57"
      stroke={support}
      strokeWidth={2.8}
    />
    <Rect x={13.5} y={33.5} width={10} height={4.2} rx={2.1} fill={grey} />
    <Rect x={65.5} y={33.5} width={10} height={4.2} rx={2.1} fill={grey} />
  </>
);

/** An office chair. */
export const Work = picture(
  { name: 'work', size: [89, 90], viewBox: '0 0 89 90', callerSets: 'size' },
  () => (
    <Disc center={[44.5, 45]} radius={44.5} radiusY={45} fill={colorsRaw['ks-white']}>
      <Rect y={67} width={89} height={23} fill={grey} />
      <Seat />
      <Path d="M19 41H70" stroke={dark} strokeWidth={2.4} />
      <Base />
      <Backrest />
      <Armrests />
    </Disc>
  ),
);
