/** The maximum font scale, whatever the system's setting. */
export const MAX_FONTSIZE_MULTIPLIER = 4;
