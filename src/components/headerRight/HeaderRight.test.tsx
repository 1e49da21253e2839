import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { FilterButton } from '@/components/filter';
import { renderWithStore } from '@/testing';

import { HeaderRight } from './HeaderRight';

const Stack = createNativeStackNavigator();

function Page() {
  const [presses, setPresses] = useState(0);
  return (
    presses < 2 && (
      <HeaderRight>
        <FilterButton onPress={() => setPresses(presses + 1)} />
      </HeaderRight>
    )
  );
}

test('the top bar gets the latest button, and loses it when the screen stops rendering it', () => {
  renderWithStore(
    <Stack.Navigator>
      <Stack.Screen name="page" component={Page} />
    </Stack.Navigator>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Filter' }));
  fireEvent.press(screen.getByRole('button', { name: 'Filter' }));
  expect(screen.queryByRole('button', { name: 'Filter' })).toBeNull();
});
