/*
 * Draws an "18+" badge and exports it at 36 and 48 units from one shared drawing.
 */
import { Ellipse, G, Path } from 'react-native-svg';

import { picture } from '../picture';
import { Badge, badgeGrey } from './Badge';

/**
 * The first path is the 1, the two stacked ellipses form the 8 and the last path is the plus. The
 * coordinates stay the same for both sizes; only the size given to Badge differs.
 */
const Drawing = ({ size }: { size: number }) => (
  <Badge size={size} fill="#FFF9E8">
    <Path d="M9.7 22.6V14.9L7.5 15.9V13.8L10.3 12H12V22.6Z" fill={badgeGrey} />
    <G stroke={badgeGrey} strokeWidth={2.1}>
      <Ellipse cx={17.4} cy={14.9} rx={2.3} ry={1.85} />
      <Ellipse cx={17.4} cy={19.35} rx={2.8} ry={2.2} />
      <Path d="M26 13.9V21.3M22.3 17.6H29.7" />
    </G>
  </Badge>
);

export const Addon18Plus = picture({ size: [36, 36] }, () => <Drawing size={36} />);
export const Addon18PlusLarge = picture({ size: [48, 48] }, () => <Drawing size={48} />);
