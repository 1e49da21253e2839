export { type PreferenceGroup, PreferencesModal } from './PreferencesModal';
export { PreferencesTeaser } from './PreferencesTeaser';
