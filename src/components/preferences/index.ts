export { PreferencesCarousel } from './PreferencesCarousel';
export { PreferencesList } from './PreferencesList';
export { type PreferenceGroup, PreferencesModal } from './PreferencesModal';
export { PreferencesTeaser } from './PreferencesTeaser';
export { useLivePreferences } from './useLivePreferences';
