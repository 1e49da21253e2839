import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { SecondTabBar } from './second';

const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
const Page = () => null;

const WalletStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="wallet-overview" component={Page} />
    <Stack.Screen name="wallet-card" component={Page} />
  </Stack.Navigator>
);

const tab = (name: string) => screen.getByRole('button', { name });
const currentPage = () => navigation.getCurrentRoute()?.name;

beforeEach(() => {
  render(
    <NavigationContainer ref={navigation}>
      <Tabs.Navigator tabBar={(props) => <SecondTabBar {...props} />}>
        <Tabs.Screen name="inbox" component={Page} options={{ title: 'Brievenbus', tabBarBadge: '9+' }} />
        <Tabs.Screen name="wallet" component={WalletStack} options={{ title: 'Wallet' }} />
        <Tabs.Screen
          name="contact"
          component={Page}
          options={{ title: 'Contact' }}
          listeners={{ tabPress: (event) => event.preventDefault() }}
        />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
});

test('switching to a tab resets its stack to the first screen', () => {
  fireEvent.press(tab('Wallet'));
  act(() => navigation.navigate('wallet-card'));
  fireEvent.press(tab('Brievenbus, 9+ nieuwe berichten'));
  expect(currentPage()).toBe('inbox');

  fireEvent.press(tab('Wallet'));
  expect(currentPage()).toBe('wallet-overview');
  expect(tab('Wallet')).toBeSelected();
});

test('a listener can keep a tab from opening', () => {
  fireEvent.press(tab('Contact'));
  expect(currentPage()).toBe('inbox');
});
