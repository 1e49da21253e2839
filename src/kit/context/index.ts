export * from './KsUiProvider';
export * from './theme';
