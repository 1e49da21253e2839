import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, type Ref, useImperativeHandle, useState } from 'react';

import { FullScreenModal } from '@/kit/modal/FullScreenModal';
import { Modal } from '@/kit/modal/Modal';
import { Text } from '@/platform/text';
import { closeWindowsThen, inSystemWindow } from '@/platform/windows';
import { renderWithStore } from '@/testing';
import { iphone, pick } from '@/testing/iphoneWindows';

import { useLoginContext } from './LoginProvider';

type Name = 'Filter' | 'Kalender';

type Handle = { show(...windows: Name[]): void; signIn(): void; leave(): void };

/** A screen with a filter, which has a calendar, and below it the sign-in sheet that all screens share. */
function Screen({ ref }: { ref: Ref<Handle> }) {
  const [open, setOpen] = useState<Name[]>([]);
  const [hasLeft, setHasLeft] = useState(false);
  const login = useLoginContext().ref;
  useImperativeHandle(ref, () => ({
    show: (...windows) => setOpen(windows),
    signIn: () => login.current!.showModal(),
    leave: () => setHasLeft(true),
  }));
  const close = (name: Name) => () => setOpen((names) => names.filter((other) => other !== name));
  if (hasLeft) return null;
  return (
    <FullScreenModal visible={open.includes('Filter')} onRequestClose={close('Filter')}>
      <Text>Filter</Text>
      <Modal isVisible={open.includes('Kalender')} onBackPress={close('Kalender')}>
        <Text>Kalender</Text>
      </Modal>
    </FullScreenModal>
  );
}

const handle = createRef<Handle>();
const SECOND = 1000;
/** The library takes a window that is rendered in another one for hidden. */
const evenHidden = { includeHiddenElements: true };

/** Does something, and looks which windows are open some time later. */
async function after(time: number, work?: (page: Handle) => void) {
  act(() => work?.(handle.current!));
  for (let passed = 0; passed < time; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50));
  return ['Filter', 'Kalender', 'Aanmelden met itsme®'].filter(
    (name) => screen.queryByLabelText(name, evenHidden) ?? screen.queryByText(name, evenHidden),
  );
}

beforeEach(() => {
  jest.useFakeTimers();
  iphone.duration = 500;
  renderWithStore(<Screen ref={handle} />);
});

test('a window closes after the one above it', async () => {
  await after(SECOND, (page) => page.show('Filter'));
  expect(await after(SECOND, (page) => page.show('Filter', 'Kalender'))).toEqual(['Filter', 'Kalender']);
  expect(await after(3 * SECOND, (page) => page.show())).toEqual([]);
});

test('a window that must close while it opens can open again', async () => {
  await after(100, (page) => page.show('Filter'));
  expect(await after(2 * SECOND, (page) => page.show())).toEqual([]);
  expect(await after(SECOND, (page) => page.show('Filter'))).toEqual(['Filter']);
});

test('the sign-in sheet opens above any window, also while it still closes', async () => {
  await after(SECOND, (page) => page.show('Filter'));
  expect(await after(SECOND, (page) => page.signIn())).toEqual(['Filter', 'Aanmelden met itsme®']);
  await after(100, () => fireEvent.press(screen.getByLabelText('Dialoogvenster sluiten', evenHidden)));
  expect(await after(2 * SECOND, (page) => page.signIn())).toEqual(['Filter', 'Aanmelden met itsme®']);
  expect(await after(3 * SECOND, (page) => closeWindowsThen(page.leave))).toEqual([]);
});

test('a link waits until its screen has at most one window', async () => {
  await after(SECOND, (page) => page.show('Filter'));
  await after(SECOND, (page) => page.show('Filter', 'Kalender'));
  expect(await after(3 * SECOND, (page) => closeWindowsThen(page.leave))).toEqual([]);
});

test('a picker holds up the window below it and a link, but not its own answer', async () => {
  await after(SECOND, (page) => page.show('Filter'));
  let answer: string | undefined;
  await after(SECOND, () => void inSystemWindow(() => pick('foto', SECOND)).then((it) => (answer = it)));
  expect(await after(SECOND, (page) => closeWindowsThen(page.leave))).toEqual(['Filter']);
  expect(await after(50, (page) => page.show())).toEqual(['Filter']);
  expect(answer).toBe('foto');
  expect(await after(2 * SECOND)).toEqual([]);
});

test('what waits behind a link opens once the window of the screen that goes has closed', async () => {
  await after(SECOND, (page) => page.show('Filter'));
  const visible = await after(4 * SECOND, (page) => {
    void inSystemWindow(() => pick('foto'));
    closeWindowsThen(page.leave);
    void inSystemWindow(() => pick('uitsnede', 10 * SECOND));
  });
  expect(visible).toEqual([]);
  expect(iphone.open).toHaveLength(1);
});
