import { type ReactNode, Suspense, useEffect } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { enableScreens } from 'react-native-screens';
import { Provider } from 'react-redux';

import { ErrorBoundary } from '@/components/errorBoundary';
import { LoginProvider } from '@/components/login';
import config, { GlobalFeatureFlags } from '@/config';
import { RecyclingPushNotifications } from '@/features/recycling';
import { useWalletMigrations } from '@/features/wallet';
import { toggleToCiMode } from '@/i18n';
import { KsUiProvider } from '@/kit/context';
import { projectIconFont } from '@/kit/icon';
import { ToastProvider } from '@/kit/toast';
import { Navigation } from '@/navigation';
import { device } from '@/platform/device';
import { useReducedMotion } from '@/platform/display';
import { startFlags } from '@/platform/flags';
import { useHasIdled, whenIdle } from '@/platform/idle';
import { KeyboardProvider } from '@/platform/keyboard';
import { hideSplashScreen, keepSplashScreen } from '@/platform/splash';
import { noteTouch } from '@/platform/windows';
import { navigationRef } from '@/routes/openRoute';
import { ConnectionProvider } from '@/shared/connection';
import { useHasElapsed } from '@/shared/hooks/useHasElapsed';
import { apiSlice, saveState, setScreenInView, store } from '@/store';

import { Gallery } from './gallery';
import { FullScreenModals } from './gates/FullScreenModals';
import { isAtStart } from './isAtStart';
import { PushNotificationsHandler } from './PushNotificationsHandler';
import { prepareRestart } from './refreshConfiguration';
import { LoginStateHandler } from './session/LoginStateHandler';
import * as timingSets from './splash/timings';
import { WithSplashScreen } from './splash/WithSplashScreen';
import { useStartFonts } from './startFonts';

keepSplashScreen();
// Without it, hidden tabs stay focusable by keyboard in the browser.
enableScreens(true);
// No `enableFreeze`: it suspends hidden screens, and React 19.2 can then retry them without end while the app is idle.
// It can come back once the phone tests in e2e/phones pass with it, several times in a row.
// The stored flags apply meanwhile, so the first screen needn't wait for the flag client to be evaluated.
whenIdle(() =>
  startFlags({
    url: config.FLAGS_URL,
    clientKey: config.FLAGS_CLIENT_KEY,
    contextKey: config.FLAGS_CONTEXT_KEY,
    keys: GlobalFeatureFlags,
  }),
);
prepareRestart(saveState, isAtStart);
setScreenInView(() => navigationRef.getCurrentRoute()?.key);

const kitContext = {
  tenant: config.TENANT,
  colors: { primary: config.colors.primary, action: config.colors.action },
  icons: projectIconFont,
};

/** `location` exists only in the browser. */
const isGallery = globalThis.location?.pathname === '/gallery';

const isTestBuild = device.bundleId.endsWith('.beta');

/** In test builds, a three-finger touch toggles showing translation keys. It doesn't claim the touch. */
function watchForThreeFingers({ nativeEvent }: GestureResponderEvent) {
  if (nativeEvent.touches.length === 3) toggleToCiMode();
  return false;
}

/** A cached response may have caused the error, and would make a retry fail again before refetching. */
const emptyRequestCache = () => store.dispatch(apiSlice.util.resetApiState());

/** Holds back what the first screen can be painted without. */
const AfterFirstScreen = ({ children }: { children: ReactNode }) => useHasIdled() && children;

export function App() {
  const timings = useReducedMotion() ? timingSets.none : timingSets.usual;
  const hasFonts = useStartFonts();
  const isAppReady = useHasElapsed(timings.ready) && hasFonts;

  useWalletMigrations();

  const isStartPictureGone = useHasElapsed(timings.fadeAt + timings.fade);

  useEffect(() => {
    const timer = setTimeout(hideSplashScreen, timings.systemSplash);
    return () => clearTimeout(timer);
  }, [timings]);

  return (
    <GestureHandlerRootView style={styles.root}>
      <View
        style={styles.root}
        onTouchStart={noteTouch}
        onStartShouldSetResponder={isTestBuild ? watchForThreeFingers : undefined}
      >
        <WithSplashScreen isAppReady={isAppReady} timings={timings}>
          <SafeAreaProvider initialMetrics={initialWindowMetrics}>
            <Provider store={store}>
              <KsUiProvider value={kitContext}>
                <ErrorBoundary onError={emptyRequestCache}>
                  <ToastProvider>
                    <ConnectionProvider>
                      <LoginProvider>
                        <KeyboardProvider>
                          {isGallery ? (
                            <Suspense>
                              <Gallery />
                            </Suspense>
                          ) : (
                            <>
                              <Navigation />
                              <LoginStateHandler />
                              <PushNotificationsHandler />
                              <AfterFirstScreen>
                                <RecyclingPushNotifications />
                                {isStartPictureGone && <FullScreenModals />}
                              </AfterFirstScreen>
                            </>
                          )}
                        </KeyboardProvider>
                      </LoginProvider>
                    </ConnectionProvider>
                  </ToastProvider>
                </ErrorBoundary>
              </KsUiProvider>
            </Provider>
          </SafeAreaProvider>
        </WithSplashScreen>
      </View>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
