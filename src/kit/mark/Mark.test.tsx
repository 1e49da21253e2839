import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';

import { Mark } from './Mark';

test.each([undefined, { onPress: jest.fn() }])('a broken word has two marks: %j', (linkProps) => {
  render(<Mark linkProps={linkProps}>Publicatiedatum</Mark>);
  const lines = [
    { x: 0, y: 0, width: 170 },
    { x: 0, y: 38, width: 90 },
  ];
  fireEvent(screen.getByText(/^Pu/, { includeHiddenElements: true }), 'textLayout', {
    nativeEvent: { lines },
  });

  const styles = screen.UNSAFE_getAllByType(View).map(({ props }) => StyleSheet.flatten(props.style) ?? {});
  const bars = styles.filter(({ backgroundColor }) => backgroundColor);
  expect(bars).toMatchObject([
    { width: 170, transform: [{ translateY: -38 }] },
    { width: 90, transform: [{ translateY: 0 }] },
  ]);
});
