import { fireEvent, render, screen } from '@testing-library/react-native';

import { Text } from '@/platform/text';

import { FileList } from './FileList';
import { StickyList } from './StickyList';

const marriage = { title: 'Huwelijksakte', id: 7 };
const data = [
  {
    title: 'Geboorte',
    data: [{ title: 'Geboorteakte' }, { title: 'Erkenning', a11yLabel: 'Akte van erkenning' }],
  },
  { title: 'Huwelijk', data: [marriage] },
];

test("a press passes the row's whole record", () => {
  const onPress = jest.fn();
  render(<FileList data={data} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Huwelijksakte' }));
  expect(onPress.mock.calls).toEqual([[marriage]]);
  expect(screen.getByRole('button', { name: 'Akte van erkenning' })).toBeTruthy();
});

test('rows are numbered through the list, or through their section', () => {
  render(<FileList data={data} onPress={jest.fn()} />);
  expect(screen.getByTestId('file-list.4.menu-item')).toBeTruthy();
  render(<StickyList data={data} onPress={jest.fn()} testID="docs" />);
  expect(screen.getAllByTestId('docs.file-list.0.menu-item')).toHaveLength(2);
});

test('a list without rows shows its loading, empty or error state', () => {
  const empty = <Text>Nog geen attesten</Text>;
  const props = { data: [], onPress: jest.fn(), listEmptyComponent: empty };
  const { rerender } = render(<FileList {...props} isLoading isError />);
  expect(screen.getByText('Aan het laden')).toBeTruthy();
  rerender(<FileList {...props} />);
  expect(screen.getByText('Nog geen attesten')).toBeTruthy();
  rerender(<FileList {...props} isError ListErrorComponent={<Text>Er ging iets mis</Text>} />);
  expect(screen.queryByText('Nog geen attesten')).toBeNull();
  expect(screen.getByText('Er ging iets mis')).toBeTruthy();
});
