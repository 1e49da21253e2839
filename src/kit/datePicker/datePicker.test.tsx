import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

import * as phone from '@/platform/dateTimePicker';

import { DatePicker } from './DatePicker';

jest.mock('@/platform/dateTimePicker', () => ({ __esModule: true, DateTimePicker: 'DateTimePicker' }));

const setInputDate = jest.fn();
const openPicker = () => fireEvent.press(screen.getByRole('button', { name: 'Startdatum' }));
const picker = () => screen.queryByTestId(/date-?time-?picker$/i);

beforeEach(() => setInputDate.mockClear());

function draw({ isDialog, isDisabled }: { isDialog: boolean; isDisabled?: boolean }) {
  Object.assign(phone, { isPickerDialog: isDialog });
  render(
    <DatePicker
      accessibilityLabel="Startdatum"
      inputDate={new Date(2025, 2, 5)}
      setInputDate={setInputDate}
      modDisabled={isDisabled}
    />,
  );
}

test('a dialog closes on every event; only a selection is reported', () => {
  draw({ isDialog: true });
  screen.getByDisplayValue('05/03/2025');
  expect(picker()).toBeNull();

  openPicker();
  fireEvent(picker()!, 'change', { type: 'dismissed' });
  expect(picker()).toBeNull();
  expect(setInputDate).not.toHaveBeenCalled();

  const giveFocusAway = jest.spyOn(Keyboard, 'dismiss');
  fireEvent(screen.getByDisplayValue('05/03/2025'), 'focus');
  expect(giveFocusAway).toHaveBeenCalled();
  fireEvent(picker()!, 'change', { type: 'set' }, new Date(2025, 2, 6));
  expect(picker()).toBeNull();
  expect(setInputDate).toHaveBeenCalledWith(new Date(2025, 2, 6));
});

test('an inline picker reports every change and stays open', () => {
  draw({ isDialog: false });
  openPicker();
  fireEvent(picker()!, 'change', { type: 'set' }, new Date(2025, 2, 6));
  fireEvent(picker()!, 'change', { type: 'set' }, new Date(2025, 2, 7));
  expect(setInputDate).toHaveBeenCalledTimes(2);
  expect(picker()).not.toBeNull();
});

test('a disabled field opens nothing', () => {
  draw({ isDialog: true, isDisabled: true });
  expect(screen.queryByRole('button', { name: 'Startdatum' })).toBeNull();
  fireEvent(screen.getByDisplayValue('05/03/2025'), 'focus');
  expect(picker()).toBeNull();
});
