import { MAX_FONTSIZE_MULTIPLIER } from '@/config/constants';
import { useFontScale } from '@/platform/display';
import { LARGE_TEXT_ABOVE } from '@/platform/text/fontScales';

/** The factor for icons and fixed sizes. It follows the font scale at once, as text does, or the text would be cut. */
export const useFontSizeMultiplier = () => Math.min(useFontScale(), MAX_FONTSIZE_MULTIPLIER);

/** True when a row that holds a few things side by side needs another layout. */
export const useIsTextLarge = () => useFontScale() > LARGE_TEXT_ABOVE;
