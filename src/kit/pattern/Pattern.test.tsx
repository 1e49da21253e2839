import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Pattern } from './Pattern';

test('a digit in the middle is edited in place; the caller gets the raw digits', () => {
  const onChangeText = jest.fn();
  function Example() {
    const [value, setValue] = useState('85073003328');
    onChangeText.mockImplementation((_, bare) => setValue(bare));
    return <Pattern patternType="rrn" value={value} onChangeText={onChangeText} testID="rrn" />;
  }
  render(<Example />);
  const input = screen.getByDisplayValue('85.07.30-033.28');

  fireEvent.changeText(input, '85.0.30-033.28');
  expect(input.props.value).toBe('85.0.30-033.28');
  fireEvent.changeText(input, '85.08.30-033.28');
  expect(onChangeText).toHaveBeenLastCalledWith('85.08.30-033.28', '85083003328');

  fireEvent.changeText(input, '85.8.30-033.28');
  fireEvent(input, 'blur');
  expect(input.props.value).toBe('85.83.00-332.8');
});
