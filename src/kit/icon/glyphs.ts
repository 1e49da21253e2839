import cvtIcons from './cvt-icons.json';
import kestriaIcon from './kestria-icon.json';

export type IconFont = { glyphMap: Record<string, number>; fontFamily: string; fontFile: string };

export const kitIconFont: IconFont = {
  glyphMap: kestriaIcon,
  fontFamily: 'kestria-icon',
  fontFile: 'kestria-icon.ttf',
};

/** The app's own icons, for the kit context: sports and a few services. */
export const projectIconFont: IconFont = {
  glyphMap: cvtIcons,
  fontFamily: 'cvt-icons',
  fontFile: 'cvt-icons.ttf',
};

/** Tells whether a name from outside is an icon of the kit: `name in KESTRIA_ICON_CODEPOINTS`. */
export const KESTRIA_ICON_CODEPOINTS: Record<string, string> = Object.fromEntries(
  Object.entries(kestriaIcon).map(([name, codePoint]) => [name, String(codePoint)]),
);
