/** However large the phone's text setting, text grows at most this many times. */
export const MAX_FONTSIZE_MULTIPLIER = 4;
