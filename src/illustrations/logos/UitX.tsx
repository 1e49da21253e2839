/*
 * Draws the four arms of an X round an open centre on a green square. The factory scales one
 * drawing of 28 units, so each size is a picture with its own name.
 */
import { G, Path } from 'react-native-svg';

import { picture } from '../picture';

/** The leisure agenda's label for young people. */
const label = (name: string, size: number) =>
  picture({ name, size: [size, size] }, () => (
    <G scale={size / 28}>
      <Path d="M0 0H28V28H0Z" fill="#1FFF00" />
      <Path
        d="M18.97 14.58L26.16 21.78 21.78 26.16 14.58 18.97A5 5 0 0 0 18.97 14.58ZM13.42 18.97L6.22 26.16 1.84 21.78 9.03 14.58A5 5 0 0 0 13.42 18.97ZM9.03 13.42L1.84 6.22 6.22 1.84 13.42 9.03A5 5 0 0 0 9.03 13.42ZM14.58 9.03L21.78 1.84 26.16 6.22 18.97 13.42A5 5 0 0 0 14.58 9.03Z"
        fill="#40404A"
      />
    </G>
  ));

export const UitX = label('uitx', 28);
/**
 * The scale is 40 / 28, about 1.43.
 */
export const UitXLarge = label('uitx-large', 40);
