import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { colorsRaw } from '@/theme';

import { SecondTopBar } from './second';

const Stack = createNativeStackNavigator();
const contentStyle = { backgroundColor: colorsRaw['ks-white'] };

type Props = { title?: string; height: number; children: ReactNode };

/** A screen with its top bar, for the gallery's examples that need one. */
export const ExampleScreen = ({ title, height, children }: Props) => (
  <View style={{ height }}>
    <NavigationIndependentTree>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <Stack.Navigator screenOptions={{ header: (props) => <SecondTopBar {...props} />, contentStyle }}>
          <Stack.Screen name="example" options={{ title }}>
            {() => children}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  </View>
);
