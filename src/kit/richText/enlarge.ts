import type { MixedStyleRecord } from '@native-html/render';

/** Phones apply the font scale natively. */
export const useEnlarged = (styles: MixedStyleRecord) => styles;
