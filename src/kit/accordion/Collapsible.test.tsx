/*
 * Checks when the content can be reached, with fake timers standing in for the wait of the closing
 * animation.
 */
import { act, render, screen } from '@testing-library/react-native';

import { Text } from '@/platform/text';

import { Collapsible } from './Collapsible';

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));

const panel = (collapsed: boolean) => (
  <Collapsible collapsed={collapsed}>
    <Text>Binnenkant</Text>
  </Collapsible>
);
/**
 * The query returns null for hidden content instead of throwing, so both outcomes can be asserted.
 */
const isReachable = () => screen.queryByText('Binnenkant', { includeHiddenElements: false }) !== null;

test('content slides away before it hides, and is back as soon as it opens', () => {
  // Must precede the rerender that starts the closing timer.
  jest.useFakeTimers();
  render(panel(false));
  screen.rerender(panel(true));
  expect(isReachable()).toBe(true);
  act(() => jest.advanceTimersByTime(300));
  expect(isReachable()).toBe(false);
  screen.rerender(panel(false));
  expect(isReachable()).toBe(true);
});

test('initially closed content is hidden without animation', () => {
  render(panel(true));
  expect(isReachable()).toBe(false);
});
