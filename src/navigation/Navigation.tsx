import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useRef } from 'react';

import { trackScreen } from '@/platform/analytics';
import { handleUnknownRoute, navigationRef } from '@/routes/openRoute';
import { BaseRoutes, CommonRoutes, type RouteName, screenNames } from '@/routes/routes';
import { init, useAppDispatch, useOnboarding } from '@/store';

import './inConsole';
import { BottomTabsNavigation } from './BottomTabsNavigation';
import { Loader } from './Loader';
import { UnsupportedPath } from './ScreensIndex';
import { AppointmentNavigation, OnboardingNavigation, ReportNavigation } from './stacks';
import { useIncomingLinks } from './useIncomingLinks';

const Root = createNativeStackNavigator();

/** Everything the citizen can go to. */
export function Navigation() {
  const { completed } = useOnboarding();
  const { start, isBusy } = useIncomingLinks();
  const screenReport = useScreenReport();
  useFirstSteps();

  return (
    <>
      {start && (
        <NavigationContainer
          ref={navigationRef}
          initialState={start.screens}
          documentTitle={{ enabled: false }}
          onUnhandledAction={handleUnknownRoute}
          {...screenReport}
        >
          <Root.Navigator id="BaseNavigator" screenOptions={{ headerShown: false }}>
            {!completed && <Root.Screen name={BaseRoutes.onboarding} component={OnboardingNavigation} />}
            <Root.Screen
              name={BaseRoutes.user}
              component={BottomTabsNavigation}
              options={{ gestureEnabled: false }}
            />
            <Root.Screen name={BaseRoutes.appointments} component={AppointmentNavigation} />
            <Root.Screen name={CommonRoutes.unsupportedPath} component={UnsupportedPath} />
            <Root.Screen name={BaseRoutes.reports} component={ReportNavigation} />
          </Root.Navigator>
        </NavigationContainer>
      )}
      {isBusy && <Loader />}
    </>
  );
}

/** What happens once at each start. */
function useFirstSteps() {
  const dispatch = useAppDispatch();
  const { completed, completedOnAppLaunch, completeOnAppLaunch } = useOnboarding();
  const start = useEffectEvent(() => {
    void dispatch(init());
    if (completed && !completedOnAppLaunch) completeOnAppLaunch();
  });
  useEffect(() => start(), []);
}

/** Counts each screen that comes into view after the first. */
function useScreenReport() {
  const last = useRef<string | undefined>(undefined);
  const nameInView = () => navigationRef.getCurrentRoute()?.name;
  return {
    onReady: () => {
      last.current = nameInView();
    },
    onStateChange: () => {
      const name = nameInView();
      if (name && name !== last.current) trackScreen(screenNames[name as RouteName]);
      last.current = name;
    },
  };
}
