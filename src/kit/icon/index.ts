export { type IconName, KESTRIA_ICON_CODEPOINTS, kitIconFont, projectIconFont, toIconName } from './glyphs';
export { KsUiIcon } from './KsUiIcon';
export { TextIcon } from './TextIcon';
