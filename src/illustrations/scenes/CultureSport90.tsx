/*
 * Draws the mask, ball and bat artwork of `MasksBallAndBat` on a white disc, passing its own
 * colours and opacities as `shades`.
 */
import { G } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';
import { MasksBallAndBat } from './CultureSport';
import { Disc } from './Disc';

const dark = colorsRaw['ks-mine-shaft'];

/**
 * The disc spans y 0.956 to 90.956 of the 91 units, so the artwork is moved down by 0.956 with it.
 */
export const CultureSport90 = picture({ size: [90, 91] }, () => (
  <Disc center={[45, 45.956]} radius={45} fill={colorsRaw['ks-white']}>
    <G transform="translate(0 0.956) scale(0.6)">
      <MasksBallAndBat
        shades={{
          tragedy: { fill: dark, opacity: 0.3 },
          comedy: { fill: colorsRaw['ks-blue-bayoux'], opacity: 0.23 },
          batSheen: { fill: colorsRaw['ks-white'], opacity: 0.7 },
          batRim: { fill: dark, opacity: 0.5 },
          handle: { fill: dark, opacity: 0.3 },
          smallBall: { fill: dark, opacity: 0.3 },
        }}
      />
    </G>
  </Disc>
));
