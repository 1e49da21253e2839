import type { MixedStyleRecord } from '@native-html/render';

/** On a phone the system enlarges every text by itself. */
export const useEnlarged = (styles: MixedStyleRecord) => styles;
