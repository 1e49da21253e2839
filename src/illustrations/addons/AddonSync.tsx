/*
 * Draws two arrows that chase each other round a badge; the second is the first, turned half a
 * circle about the centre.
 */
import { G, Path } from 'react-native-svg';

import { picture } from '../picture';
import { Badge, badgeGrey } from './Badge';

/**
 * Its coordinates count in the picture's 48 units, not in the badge's 36, so it stays outside
 * Badge.
 */
const Arrow = () => (
  <>
    <Path d="M32.9 18.4A10.5 10.5 0 0 0 14.1 20.5" stroke={badgeGrey} strokeWidth={2.4} />
    <Path d="M10.5 18.8L17.9 21.9L13 26.2Z" fill={badgeGrey} />
  </>
);

export const AddonSync = picture({ size: [48, 48], viewBox: '0 0 48 48' }, () => (
  <>
    <Badge size={48} fill="#FFF9E8" />
    <Arrow />
    <G transform="rotate(180 24 24)">
      <Arrow />
    </G>
  </>
));
