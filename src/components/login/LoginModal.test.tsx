import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import type { ModalProps } from '@/kit/modal/Modal';
import { renderWithStore } from '@/testing';

import { LoginEmptyState } from './LoginEmptyState';
import { LoginModal, type LoginModalHandle } from './LoginModal';

const mockLogin = jest.fn();
jest.mock('@/kit/modal/second', () => ({
  SecondModal: ({ isVisible, children }: ModalProps) => isVisible && children,
}));
// The round trip through the system browser.
jest.mock('@/store/signIn', () => ({ signIn: () => mockLogin() }));

const signedIn = { auth: { accessToken: 'token' } };
const failed = {};

async function signIn(result: object) {
  mockLogin.mockResolvedValueOnce(result);
  await act(() => fireEvent.press(screen.getByRole('button', { name: 'Aanmelden met itsme®' })));
}

function setUp() {
  const ref = createRef<LoginModalHandle>();
  const calls: unknown[] = [];
  renderWithStore(
    <LoginModal
      ref={ref}
      onError={(hasFailed) => calls.push(hasFailed ? 'failed' : 'fine')}
      onSuccess={() => calls.push('signed in')}
    />,
  );
  const open = (options?: { onSuccess: () => void }) => act(() => ref.current!.showModal(options));
  return { calls, open };
}

test('only a sign-in with an access token counts', async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  const { calls, open } = setUp();
  open({ onSuccess: () => calls.push('go on with the report') });
  await signIn(failed);
  expect(calls).toEqual(['fine', 'failed']);
  expect(screen.queryByRole('button', { name: 'Aanmelden met itsme®' })).toBeNull();
  expect(complaint).toHaveBeenCalledWith(expect.stringContaining('Signing in failed'));
  complaint.mockRestore();
});

test('the success callback runs once, and not at a later sign-in', async () => {
  const { calls, open } = setUp();
  open({ onSuccess: () => calls.push('go on with the report') });
  await signIn(signedIn);
  expect(calls).toEqual(['fine', 'go on with the report', 'signed in', 'fine']);
  open();
  await signIn(signedIn);
  expect(calls).toHaveLength(7);
});

test('a screen without a place for the failure gets a toast', async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation();
  renderWithStore(<LoginEmptyState />);
  await signIn(failed);
  expect(screen.getByTestId('toast.message.mark')).toHaveTextContent(/^Er ging iets mis/);
  complaint.mockRestore();
});

test('only the latest sign-in shows as pending, until one of them ends', async () => {
  let endFirst!: (result: object) => void;
  mockLogin.mockReturnValueOnce(new Promise((resolve) => (endFirst = resolve)));
  mockLogin.mockReturnValueOnce(new Promise(() => {}));
  renderWithStore(
    <>
      <LoginEmptyState />
      <LoginEmptyState />
    </>,
  );
  const [inInbox, inFamily] = screen.getAllByRole('button', { name: 'Aanmelden met itsme®' });
  fireEvent.press(inInbox!);
  expect(inInbox).toBeBusy();
  fireEvent.press(inFamily!);
  expect(inFamily).toBeBusy();
  expect(inInbox).not.toBeBusy();
  await act(async () => endFirst(signedIn));
  expect(inFamily).not.toBeBusy();
});
