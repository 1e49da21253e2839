/** Bundled font files, by the name that styles use. */
export type FontFiles = Record<string, number>;

export interface Fonts {
  /** Resolves once texts can be drawn in the fonts. */
  loadFonts(files: FontFiles): Promise<unknown>;
  /** For fonts that nothing waits for. */
  loadFontsInBackground(files: FontFiles): Promise<unknown>;
}
