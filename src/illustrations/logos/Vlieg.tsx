/*
 * Draws a fly on a yellow square, from back to front: wings, feelers and legs, the body over their
 * inner ends, then eyes, grin and pupils. One factory scales the same 28 units for both sizes.
 */
import { G, Path } from 'react-native-svg';

import { colorsRaw } from '@/theme/palette';

import { picture } from '../picture';

const white = colorsRaw['ks-white'];
/**
 * Paints the pupils too, over the white eyes. An arc that ends where it starts draws nothing, so
 * eyes and pupils stop .01 short and let Z close them.
 */
const dark = '#40404A';

/** The leisure agenda's label for children: a grinning fly. */
const label = (name: string, size: number) =>
  picture({ name, size: [size, size] }, () => (
    <G scale={size / 28}>
      <Path d="M0 0H28V28H0Z" fill="#FAD412" />
      <Path
        d="M14 17.5C10.5 12 1.3 11.2 1.2 16.2C1.1 21.2 9.5 22.2 14 17.5ZM14 17.5C17.5 12 26.7 11.2 26.8 16.2C26.9 21.2 18.5 22.2 14 17.5Z"
        fill={white}
      />
      <Path
        d="M12.2 5C12 3.2 11 2.2 9.4 2.1M15.8 5C16 3.2 17 2.2 18.6 2.1M11.5 21.5L8.3 22.2 7.6 24.8M16.5 21.5L19.7 22.2 20.4 24.8"
        stroke={dark}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M14 3.8C18.6 3.8 21.3 7 21.3 11C21.3 14.4 19.4 16.9 16.9 17.8C18.2 19 18.5 20.5 18 22.2C17.3 24.6 15.6 26.6 14 26.6C12.4 26.6 10.7 24.6 10 22.2C9.5 20.5 9.8 19 11.1 17.8C8.6 16.9 6.7 14.4 6.7 11C6.7 7 9.4 3.8 14 3.8Z"
        fill={dark}
      />
      <Path
        d="M10.8 5.2a2.9 3.2 0 1 0 .01 0ZM17.2 5.2a2.9 3.2 0 1 0 .01 0ZM8.9 12.3C12 13.5 16 13.5 19.1 12.3C18.7 15 16.8 16.6 14 16.6C11.2 16.6 9.3 15 8.9 12.3Z"
        fill={white}
      />
      <Path d="M11.7 7.4a1.35 1.35 0 1 0 .01 0ZM16.3 7.4a1.35 1.35 0 1 0 .01 0Z" fill={dark} />
    </G>
  ));

export const Vlieg = label('vlieg', 28);
/**
 * Lines grow along with the shapes: the default stroke width of 1 becomes 40 / 28, about 1.43.
 */
export const VliegLarge = label('vlieg-large', 40);
