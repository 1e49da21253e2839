import { Circle, Path } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';

const grey = colorsRaw['ks-heather'];

/** A head and shoulders, for a round frame. */
export const UserPlaceholder = picture({ size: [94, 94], viewBox: '0 0 94 94' }, () => (
  <>
    <Circle cx={47} cy={38} r={17} fill={grey} />
    <Path d="M13 94C13 72 27 60 47 60S81 72 81 94Z" fill={grey} />
  </>
));
