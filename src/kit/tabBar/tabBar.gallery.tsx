import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { View } from 'react-native';

import { SecondTabBar } from './second';

const Tabs = createBottomTabNavigator();
const Page = () => null;

export default [
  {
    title: 'Tabbalk met een teller',
    render: () => (
      <View style={{ height: 150 }}>
        <NavigationIndependentTree>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <Tabs.Navigator
              tabBar={(props) => <SecondTabBar {...props} />}
              screenOptions={{ headerShown: false }}
            >
              <Tabs.Screen name="overview-navigation" component={Page} options={{ title: 'Overzicht' }} />
              <Tabs.Screen
                name="inbox"
                component={Page}
                options={{ title: 'Brievenbus', tabBarBadge: '9+' }}
              />
              <Tabs.Screen name="wallet" component={Page} options={{ title: 'Wallet', tabBarBadge: 3 }} />
              <Tabs.Screen name="contact" component={Page} options={{ title: 'Contact' }} />
              <Tabs.Screen name="profile" component={Page} options={{ title: 'Profiel' }} />
            </Tabs.Navigator>
          </NavigationContainer>
        </NavigationIndependentTree>
      </View>
    ),
  },
];
