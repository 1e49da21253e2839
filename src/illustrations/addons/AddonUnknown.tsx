/*
 * Draws a question mark on a badge whose ring takes the mark's grey. The mark follows Badge as a
 * sibling because it counts in 48 units, not 36.
 */
import { Circle, Path } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { Badge } from './Badge';

const grey = colorsRaw['ks-bluey-gray'];

export const AddonUnknown = picture({ size: [48, 48], viewBox: '0 0 48 48' }, () => (
  <>
    <Badge size={48} fill="#FBEDED" ring={grey} />
    <Path
      d="M17.6 19.6C17.6 16 20.2 13.7 24 13.7S30.5 16 30.5 19.2C30.5 24 24 24 24 29.6"
      stroke={grey}
      strokeWidth={3.8}
    />
    <Circle cx={24} cy={33.8} r={2.2} fill={grey} />
  </>
));
