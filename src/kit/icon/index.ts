export { type IconName, KESTRIA_ICON_CODEPOINTS, kitIconFont, projectIconFont, toIconName } from './glyphs';
export { InlineIcon } from './InlineIcon';
export { KsUiIcon } from './KsUiIcon';
export { TextIcon } from './TextIcon';
