import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef } from 'react';

import { screenErrorBoundary } from '@/components/errorBoundary';
import config from '@/config';
import { statusBarOptions } from '@/kit/statusBar/statusBarOptions';
import { trackScreen } from '@/platform/analytics';
import { flowLayout } from '@/routes/flow';
import { handleUnknownRoute, navigationRef } from '@/routes/openRoute';
import { BaseRoutes, CommonRoutes, type RouteName, screenNames } from '@/routes/routes';
import { init, useAppDispatch, useOnboarding } from '@/store';
import { isLight } from '@/theme';

import './inConsole';
import { BottomTabsNavigation } from './BottomTabsNavigation';
import { Loader } from './Loader';
import { AppointmentNavigation } from './screens/appointments';
import { OnboardingNavigation } from './screens/onboarding';
import { ReportNavigation } from './screens/report';
import { webviewScreens } from './screens/webview';
import { screenProps, swipeFromEdge } from './Stack';
import { useIncomingLinks } from './useIncomingLinks';

const Root = createNativeStackNavigator();

/** Readable on the top bars. */
const statusBar = statusBarOptions(isLight(config.colors.primary) ? 'dark' : 'light');

export function Navigation() {
  const { completed } = useOnboarding();
  const { start, isBusy } = useIncomingLinks();
  const screenTracking = useScreenTracking();
  useAppStart();

  return (
    <>
      {start && (
        <NavigationContainer
          ref={navigationRef}
          initialState={start.screens}
          documentTitle={{ enabled: false }}
          onUnhandledAction={handleUnknownRoute}
          {...screenTracking}
        >
          <Root.Navigator
            id="BaseNavigator"
            screenLayout={flowLayout}
            screenOptions={{ headerShown: false, ...swipeFromEdge, ...statusBar }}
          >
            {!completed && (
              <Root.Screen
                name={BaseRoutes.onboarding}
                getComponent={() => OnboardingNavigation}
                options={statusBarOptions('dark')}
              />
            )}
            <Root.Screen
              name={BaseRoutes.user}
              getComponent={() => BottomTabsNavigation}
              options={{ gestureEnabled: false }}
            />
            <Root.Screen name={BaseRoutes.appointments} getComponent={() => AppointmentNavigation} />
            <Root.Screen
              name={CommonRoutes.unsupportedPath}
              {...screenProps(webviewScreens['unsupported-path'])}
              layout={screenErrorBoundary}
              options={statusBarOptions('dark')}
            />
            <Root.Screen name={BaseRoutes.reports} getComponent={() => ReportNavigation} />
          </Root.Navigator>
        </NavigationContainer>
      )}
      {isBusy && <Loader />}
    </>
  );
}

/** Runs once per app start. */
function useAppStart() {
  const dispatch = useAppDispatch();
  const { completed, completedOnAppLaunch, completeOnAppLaunch } = useOnboarding();
  const start = useEffectEvent(() => {
    void dispatch(init());
    if (completed && !completedOnAppLaunch) completeOnAppLaunch();
  });
  useEffect(() => start(), []);
}

/** Reports each screen view after the first to analytics. */
function useScreenTracking() {
  const last = useRef<string | undefined>(undefined);
  const focusedName = () => navigationRef.getCurrentRoute()?.name;
  return {
    onReady: () => {
      last.current = focusedName();
    },
    onStateChange: () => {
      const name = focusedName();
      if (name && name !== last.current) trackScreen(screenNames[name as RouteName]);
      last.current = name;
    },
  };
}
