/*
 * Draws one mark as a square logo that follows the font size and as a wider one of fixed size.
 */
import { G } from 'react-native-svg';

import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { colorsRaw } from '@/theme/palette';

import { picture, type PictureProps } from '../picture';
import { UitMark } from './UitMark';

/**
 * Fits the mark's width of 46 into 32; its height of 28 becomes about 19.5, so the bottom of the
 * square stays empty.
 */
const Mark = picture({ name: 'uit', size: [32, 32], viewBox: '0 0 32 32' }, ({ fill }) => (
  <G scale={32 / 46} fill={fill || colorsRaw['ks-mine-shaft']}>
    <UitMark />
  </G>
));

/** The leisure agenda's logo, which grows with the text beside it. */
export function Uit(props: PictureProps) {
  const size = 32 * useFontSizeMultiplier();
  // Props come last, so a caller's width or height beats the computed one.
  return <Mark width={size} height={size} {...props} />;
}

export const UitLarge = picture({ name: 'uit-large', size: [46, 28] }, ({ fill = '#333332' }) => (
  <G fill={fill}>
    <UitMark />
  </G>
));
