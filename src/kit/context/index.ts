export { KsUiProvider, type ThemeAwareInput, useKsUiContext, useThemeAwareObject } from './KsUiProvider';
export { isKestria, ksUiTheme } from './theme';
