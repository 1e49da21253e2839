// The baseline for the start time: the app's framework libraries around a single text.
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';
import { registerRootComponent } from 'expo';
import { createInstance } from 'i18next';
import { initReactI18next, Translation } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

void createInstance()
  .use(initReactI18next)
  .init({
    lng: 'nl',
    initAsync: false,
    resources: { nl: { common: { title: 'Lege app' } } },
    defaultNS: 'common',
  });

const api = createApi({ baseQuery: fetchBaseQuery(), endpoints: () => ({}) });
const store = configureStore({
  reducer: { [api.reducerPath]: api.reducer },
  middleware: (defaults) => defaults().concat(api.middleware),
});

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const screenOptions = { headerShown: false };

function Screen() {
  return <Translation>{(t) => <Animated.Text>{t('title' as never)}</Animated.Text>}</Translation>;
}

function TabsScreen() {
  return (
    <Tabs.Navigator screenOptions={screenOptions}>
      <Tabs.Screen name="screen" component={Screen} />
    </Tabs.Navigator>
  );
}

function EmptyApp() {
  return (
    <GestureHandlerRootView>
      <SafeAreaProvider>
        <Provider store={store}>
          <NavigationContainer>
            <Stack.Navigator screenOptions={screenOptions}>
              <Stack.Screen name="tabs" component={TabsScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

registerRootComponent(EmptyApp);
