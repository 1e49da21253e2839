import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';

import { Text } from '@/platform/text';
import { Modal } from '@/platform/windows';

import { CheckboxFilter, checkboxOptions, FilterSheet } from '.';

const choices = ['Film', 'Markt'].map((label) => ({ key: label, label }));

function List({ restoresOnDismiss }: { restoresOnDismiss: boolean }) {
  const [isOpen, setIsOpen] = useState(false);
  const [types, setTypes] = useState<string[]>([]);
  return (
    <>
      <Button title="Filter" onPress={() => setIsOpen(true)} />
      <Text testID="state">{`${isOpen ? 'open' : 'closed'}:${types.join()}`}</Text>
      <FilterSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        value={types}
        onRestore={setTypes}
        onClear={() => setTypes([])}
        restoresOnDismiss={restoresOnDismiss}
        count={types.length}
      >
        <CheckboxFilter title="Wat" options={checkboxOptions(choices, types, setTypes)} />
      </FilterSheet>
    </>
  );
}

function press(name: string) {
  if (name === 'back') fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  else fireEvent.press(screen.queryByRole('checkbox', { name }) ?? screen.getByRole('button', { name }));
}

test.each([
  [['Toon 2 resultaten'], false, 'closed:Film,Markt'],
  [['Sluiten'], false, 'closed:Markt'],
  [['Wis filters'], false, 'open:'],
  [['Wis filters', 'Sluiten'], false, 'closed:Markt'],
  [['back'], false, 'closed:Film,Markt'],
  [['back'], true, 'closed:Markt'],
])('in a reopened sheet, %j (restoresOnDismiss: %s) leaves %s', (presses, restoresOnDismiss, state) => {
  render(<List restoresOnDismiss={restoresOnDismiss} />);
  ['Filter', 'Markt', 'Toon 1 resultaat', 'Filter', 'Film', ...presses].forEach(press);
  expect(screen.getByTestId('state', { includeHiddenElements: true })).toHaveTextContent(state);
});
