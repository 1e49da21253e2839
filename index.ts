// Modules run on first use (see metro.config.js), so those whose side effects can't wait are listed here, in order.
import 'react-native-gesture-handler';
// Notes when this run started and whether it is a restart.
import './src/platform/restart/start';
// Starts watching the connection; in the browser it wraps `fetch`, which must precede the first request.
import './src/platform/network';
// Requests the tenant's record before any module that reads the stored one can throw.
import './src/app/startConfigurationRefresh';
// Asks for the accessibility settings, which arrive asynchronously.
import './src/platform/display';
// Lets notifications show while the app is in the foreground.
import './src/platform/notifications';
// Loads the configuration and the texts, from which other modules compute colours, fonts and day names.
import './src/i18n';
// Starts loading the fonts that the first screen waits for.
import './src/app/startFonts';
// Makes weeks start on Monday, also for code that calls date-fns directly.
import './src/shared/dates';
// In the browser, shows the keyboard's focus, and keeps it when a screen or page changes.
import './src/kit/base/focusRing';
import './src/kit/base/keepFocus';
// Fetches the inbox after a sign-in, also one during onboarding.
import './src/features/inbox/prefetch';
// Removes the stored open files when another citizen signs in.
import './src/features/open-files/forgetOnSignIn';
import './src/app/register';
