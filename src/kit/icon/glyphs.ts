import { UiLogger } from '@/kit/base/UiLogger';
import cvtIcons from './cvt-icons.json';
import kestriaIcon from './kestria-icon.json';

export type IconName = keyof typeof kestriaIcon | keyof typeof cvtIcons;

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

/** The code points of the kit's own font, as text. */
export const KESTRIA_ICON_CODEPOINTS: Record<string, string> = Object.fromEntries(
  Object.entries(kestriaIcon).map(([name, codePoint]) => [name, String(codePoint)]),
);

/** Validates an icon name from the backend, and returns the fallback if neither font has it. */
export function toIconName(
  name: string | null | undefined,
  fallback: IconName = 'question-mark',
  fonts = [kitIconFont, projectIconFont],
) {
  return name && fonts.some(({ glyphMap }) => Object.hasOwn(glyphMap, name)) ? (name as IconName) : fallback;
}

/** Looks an icon up in the kit's font, then in the project's. A missing one is logged. */
export function findGlyph(name: string, projectFont?: IconFont) {
  const font = [kitIconFont, projectFont].find((each) => each && Object.hasOwn(each.glyphMap, name));
  const codePoint = font?.glyphMap[name];
  if (codePoint) return { fontFamily: font.fontFamily, character: String.fromCodePoint(codePoint) };
  UiLogger.error('Icon not found', name);
  return undefined;
}
