import { titleToKey, toggleValue } from './lists';

test.each([
  ['c', ['b', 'a'], ['a', 'b', 'c']],
  ['b', ['b', 'c', 'b', 'a'], ['c', 'a']],
  [9, [10], [10, 9]],
])('toggling %p in %p gives %p', (value, list: (string | number)[], result) => {
  const before = [...list];
  expect(toggleValue(value, list)).toEqual(result);
  expect(list).toEqual(before);
});

test('a record is recognised by its matcher', () => {
  const matcher = ({ id }: { id: string }) => id === '7';
  expect(toggleValue({ id: '7', name: 'Zorg' }, [{ id: '7', name: 'Welzijn' }], matcher)).toEqual([]);
});

test('every space of a title becomes a dash', () => {
  expect(titleToKey('Mijn  Keuze 2')).toBe('mijn--keuze-2');
});
