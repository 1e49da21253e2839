/*
 * Draws a padlock on a badge at two sizes. Badge does the scaling, since neither picture sets a
 * viewBox.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { picture } from '../picture';
import { Badge, badgeGrey } from './Badge';

/**
 * Also paints the keyhole, which therefore looks cut through to the disc.
 */
const background = '#FBEDED';

const Drawing = ({ size }: { size: number }) => (
  <Badge size={size} fill={background}>
    <Path d="M13.8 17V13.5a4.2 4.2 0 0 1 8.4 0V17" stroke={badgeGrey} strokeWidth={2} />
    <Rect x={11} y={15.6} width={14} height={10.7} rx={1.6} fill={badgeGrey} />
    <Circle cx={18} cy={20} r={1.5} fill={background} />
    <Path d="M18 20V23.2" stroke={background} strokeWidth={1.3} strokeLinecap="round" />
  </Badge>
);

/**
 * The badge is 36 square, so the last unit of height stays empty.
 */
export const AddonLockedOut = picture({ size: [36, 37] }, () => <Drawing size={36} />);
export const AddonLockedOutLarge = picture({ size: [48, 48] }, () => <Drawing size={48} />);
