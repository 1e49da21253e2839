export * from './glyphs';
export * from './KsUiIcon';
export * from './TextIcon';
