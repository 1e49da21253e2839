/** The maximum font scale, whatever the system's setting. */
export const MAX_FONTSIZE_MULTIPLIER = 4;

/** Above this font scale text counts as large: layouts change and long words are hyphenated. */
export const LARGE_TEXT_ABOVE = 1.3;
