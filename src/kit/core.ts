/** The design kit as screens take it: each component's own body. One line for each module, sorted by name. */
export { Accordion as KsUiAccordion } from './accordion/Accordion';
export { KsUiBadge } from './badge/KsUiBadge';
export { Button as KsUiButton } from './button/Button';
export { Checkbox as KsUiCheckbox } from './checkbox/Checkbox';
export { CheckboxGroup as KsUiCheckboxGroup } from './checkbox/CheckboxGroup';
export { KsUiProvider, ksUiTheme, useKsUiContext, useThemeAwareObject } from './context';
export { KESTRIA_ICON_CODEPOINTS as KsUiIconCodePoints, KsUiIcon } from './icon';
export { Loader as KsUiLoader } from './loader/Loader';
export { Skeleton as KsUiSkeleton } from './skeleton/Skeleton';
export { StatusBar as KsUiStatusBar } from './statusBar/StatusBar';
export { TabBar as KsUiNavigationBar } from './tabBar/TabBar';
export { KsUiToast, KsUiToastContext } from './toast';
export { TopBar as KsUiTopBar, TopBarSimple as KsUiTopBarSimple } from './topBar/TopBar';
export { TopBarButton as KsUiTopBarButton } from './topBar/TopBarButton';
