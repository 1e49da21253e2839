export { NoMatchesTile, PreferencesHeading } from './carouselParts';
export { PreferencesCarousel } from './PreferencesCarousel';
export { PreferencesList } from './PreferencesList';
export { PreferencesModal } from './PreferencesModal';
export { PreferencesTeaser } from './PreferencesTeaser';
export { TeaserList } from './TeaserList';
export { useLivePreferences } from './useLivePreferences';
