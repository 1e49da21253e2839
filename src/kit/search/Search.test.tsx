import { fireEvent, render, screen } from '@testing-library/react-native';

import { Search } from './Search';

test('a press on the icon empties the text, but not while the field is disabled', () => {
  const onChangeText = jest.fn();
  const { rerender } = render(<Search modClear modDisabled value="Zwemclub" onChangeText={onChangeText} />);
  const press = () => fireEvent.press(screen.getByTestId('search.icon', { includeHiddenElements: true }));
  press();
  expect(onChangeText).not.toHaveBeenCalled();

  rerender(<Search modClear value="Zwemclub" onChangeText={onChangeText} />);
  press();
  expect(onChangeText).toHaveBeenCalledWith('');
});
