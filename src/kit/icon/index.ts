export { type IconName, KESTRIA_ICON_CODEPOINTS, kitIconFont, projectIconFont, toIconName } from './glyphs';
export { KsUiIcon, type KsUiIconProps } from './KsUiIcon';
export { TextIcon } from './TextIcon';
