/*
 * Lays a tilted pass on a disc, over a band across the lower part, and then a magnifying glass on
 * top. The glass has to come last, because its half-transparent lens lets the pass show through.
 * The whole glass is turned by 48 degrees and its highlights are turned back by as much, so they
 * stay near the top of the lens.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Disc } from '../scenes/Disc';
import { UitPasMark } from './UitPas';

const dark = colorsRaw['ks-mine-shaft'];
const grey = colorsRaw['ks-heather'];
/**
 * Spread on a second copy of a dark shape, so that the two colours mix half and half.
 */
const tint = { fill: colorsRaw['ks-pale-sky'], fillOpacity: 0.5 };

/**
 * Drawn level from its own top left corner, then turned and moved as a whole. The first rectangle
 * sticks out by 1.8 and 2.2 as a shadow. At 0.43 the mark measures about 70 by 19, which fits the
 * inner panel of 82 by 49.
 */
const Pass = () => (
  <G transform="translate(20 36) rotate(-5.45)">
    <Rect x={1.8} y={2.2} width={90} height={57} rx={2} fill={dark} opacity={0.3} />
    <Rect width={90} height={57} rx={2} fill={colorsRaw['ks-white']} />
    <Rect x={4} y={4} width={82} height={49} rx={2} fill={colorsRaw['ks-athens-gray-blue']} />
    <G transform="translate(9 8) scale(0.43)">
      <UitPasMark color={colorsRaw['ks-pale-sky']} />
    </G>
  </G>
);

/** Drawn upright around its lens, with the handle below. */
const MagnifyingGlass = () => (
  <G transform="translate(85 78.5) rotate(48)">
    <Rect x={-3} y={22} width={6} height={12} fill={dark} />
    <Rect x={-3} y={22} width={6} height={12} {...tint} />
    <Rect x={-1} y={22} width={2} height={12} fill={grey} />
    <Path d="M-4.5 32H4.5L5.5 63H-5.5Z" fill={dark} />
    <Path d="M-4.5 32H4.5L5.5 63H-5.5Z" {...tint} />
    <Path d="M-2.6 34H-.4L-.4 61H-3.2Z" fill={grey} />
    <Ellipse cy={63} rx={5.5} ry={1.8} fill={grey} />
    <Circle r={21} fill={colorsRaw['ks-white-lilac']} opacity={0.5} />
    <Circle r={21} stroke={dark} strokeWidth={5} />
    <Circle r={21} stroke={tint.fill} strokeOpacity={0.5} strokeWidth={5} />
    <Circle r={21} stroke={grey} strokeWidth={1.2} />
    <G transform="rotate(-48)" stroke={colorsRaw['ks-white']} strokeLinecap="round" strokeWidth={2.6}>
      <Path d="M-14 -2A14 14 0 0 1 -3 -13.7" />
      <Path d="M1.5 -14A14 14 0 0 1 4 -13.5" />
    </G>
  </G>
);

/** A leisure pass under a magnifying glass. Its test id is the one of the leisure agenda's logo. */
export const UitPasNotFound = picture({ name: 'uit', size: [130, 130], viewBox: '0 0 131 130' }, () => (
  <Disc center={[65.5, 65]} radius={65} fill={colorsRaw['ks-athens-gray']} tint={colorsRaw['ks-athens-gray']}>
    <Rect y={74} width={131} height={56} fill={colorsRaw['ks-mischka']} />
    <Pass />
    <MagnifyingGlass />
  </Disc>
));
