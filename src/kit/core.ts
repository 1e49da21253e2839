/** The design kit as screens take it: each component's own body. One line for each name, sorted by name. */
export { KESTRIA_ICON_CODEPOINTS as KsUiIconCodePoints } from './icon';
export { KsUiBadge } from './badge/KsUiBadge';
export { KsUiIcon } from './icon';
export { KsUiProvider, ksUiTheme, useKsUiContext, useThemeAwareObject } from './context';
export { KsUiToast, KsUiToastContext } from './toast';
