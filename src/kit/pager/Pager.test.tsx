import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, View } from 'react-native';

import { Pager } from './Pager';

const width = 400;

function scrollTo(page: number) {
  screen.UNSAFE_getByType(ScrollView).props.onScroll({
    nativeEvent: {
      layoutMeasurement: { width },
      contentSize: { width: 3 * width },
      contentOffset: { x: page * width },
    },
  });
}

test('a swipe changes the page, but a quick second change of index is not undone', () => {
  jest.useFakeTimers();
  const onIndexChange = jest.fn();
  const pager = (index: number) => (
    <Pager index={index} onIndexChange={onIndexChange} testID="pager">
      <View />
      <View />
      <View />
    </Pager>
  );
  render(pager(0));
  fireEvent(screen.getByTestId('pager'), 'layout', { nativeEvent: { layout: { width } } });
  act(() => void screen.UNSAFE_getByType(ScrollView).props.onContentSizeChange(3 * width));

  screen.rerender(pager(1));
  act(() => scrollTo(1));
  screen.rerender(pager(2));
  // On a busy phone the previous page's timer fires before React has rendered the scroll.
  act(() => {
    scrollTo(2);
    jest.runOnlyPendingTimers();
  });
  expect(onIndexChange).not.toHaveBeenCalled();

  act(() => scrollTo(1));
  act(() => jest.runOnlyPendingTimers());
  expect(onIndexChange.mock.calls).toEqual([[1]]);
});
