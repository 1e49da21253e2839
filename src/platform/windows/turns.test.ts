import { createValue } from '../observable';
import { close, inSystemWindow, noteTouch, open, type Window } from './turns';

const createWindow = (): Window => ({ isVisible: createValue(false) });

test('a window on a covered screen, which React Native opens later, keeps no other from opening', () => {
  jest.useFakeTimers();
  const [covered, next] = [createWindow(), createWindow()];
  open(covered);
  open(next);
  expect(next.isVisible.get()).toBe(false);
  jest.advanceTimersByTime(3000);
  expect([covered, next].map(({ isVisible }) => isVisible.get())).toEqual([true, true]);
  close(covered);
  expect(covered.isVisible.get()).toBe(false);
});

test('a touch tells that a picker has gone that is still preparing its answer', async () => {
  jest.useFakeTimers();
  const next = createWindow();
  void inSystemWindow(() => new Promise(() => {}));
  open(next);
  await jest.advanceTimersByTimeAsync(100);
  // Of a double tap, while the picker opens.
  noteTouch!();
  expect(next.isVisible.get()).toBe(false);
  await jest.advanceTimersByTimeAsync(5000);
  noteTouch!();
  expect(next.isVisible.get()).toBe(true);
});
