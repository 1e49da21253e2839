export { ThemeCarousel as KsUiThemeCarousel } from './ThemeCarousel';
export { ThemeMessage as KsUiThemeMessage } from './ThemeMessage';
export { ThemesAlert } from './ThemesAlert';
