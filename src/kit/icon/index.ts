export * from './glyphs';
export * from './KsUiIcon';
